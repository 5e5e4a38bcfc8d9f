import { apiJson } from "../../core/api/client";
import type { CompanionPersona } from "../companions/companionPersonas";
import type { VoiceCue } from "../companions/companionSpeech";
import type { StudioPreferences } from "../preferences/studioPreferences";

/** The voice that reads the responses, and its speed. */
export interface VoiceSettings extends Pick<StudioPreferences, "voice" | "speed"> {
  /** The character that speaks. */
  avatar: StudioPreferences["avatar"] | CompanionPersona["id"];
}

export interface SpeechRequest extends VoiceSettings {
  conversationId: string;
  /** The response's index among the messages of its conversation. */
  messageIndex: number;
}

export interface SpokenReply {
  /** A WAV file as Base64. */
  audio: string;
  spokenText: string;
  /** The audio contains only the start of the response. */
  truncated: boolean;
  visemes: VoiceCue[];
}

/** Requests a recording in which a response is read aloud. */
export const speakReply = (request: SpeechRequest, signal: AbortSignal) =>
  apiJson<SpokenReply>("/studio/speech", { method: "POST", body: JSON.stringify(request), signal });

export const soundOf = ({ audio }: SpokenReply): Blob =>
  new Blob([Uint8Array.from(atob(audio), (byte) => byte.charCodeAt(0))], { type: "audio/wav" });
