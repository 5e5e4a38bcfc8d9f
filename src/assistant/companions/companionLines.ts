import { apiPath } from "../../core/api/apiPath";
import { apiBlob, apiJson } from "../../core/api/client";
import type { CompanionPersona } from "./companionPersonas";
import type { VoiceCue } from "./companionSpeech";

/** The recordings that every companion has. */
export type CompanionLine = "greeting" | "help";

/** A recording's text, and the mouth shapes with their times. */
export interface LineCaption {
  text: string;
  cues: VoiceCue[];
}

export interface RecordedLine extends LineCaption {
  sound: Blob;
}

export async function loadLine(
  id: CompanionPersona["id"],
  line: CompanionLine,
  signal: AbortSignal,
): Promise<RecordedLine> {
  const [sound, { text, cues }] = await Promise.all([
    apiBlob(apiPath`/avatar-review/${id}/${line}.wav`, { signal }),
    apiJson<LineCaption>(apiPath`/avatar-review/${id}/${line}.json`, { signal }),
  ]);
  return { sound, text, cues };
}
