import { apiJson } from "../../core/api/client";
import type { CompanionPersona } from "../companions/companionPersonas";
import type { VoiceCue } from "../companions/companionSpeech";
import type { StudioPreferences } from "../preferences/studioPreferences";

/** Who reads the answers, and how. */
export interface StudioVoice extends Pick<StudioPreferences, "voice" | "speed"> {
  avatar: StudioPreferences["avatar"] | CompanionPersona["id"];
}

export interface SpeechRequest extends StudioVoice {
  conversationId: string;
  /** The answer's place among the messages of its conversation. */
  messageIndex: number;
}

export interface SpokenReply {
  /** A WAV file in Base64. */
  audio: string;
  spokenText: string;
  /** It is only the answer's beginning. */
  truncated: boolean;
  visemes: VoiceCue[];
}

/** The school reads an answer aloud. */
export const speakReply = (request: SpeechRequest, signal: AbortSignal) =>
  apiJson<SpokenReply>("/studio/speech", { method: "POST", body: JSON.stringify(request), signal });

export const soundOf = ({ audio }: SpokenReply): Blob =>
  new Blob([Uint8Array.from(atob(audio), (byte) => byte.charCodeAt(0))], { type: "audio/wav" });
