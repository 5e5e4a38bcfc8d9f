import { isObject } from "../core/isObject";
import type { Material } from "../journal/records/recordRules";

/** What another screen wants to have prepared: the AI page opens its material studio with it. */
export interface VoiceDraft {
  type: Material["type"];
  chapter: string;
  /** In lower case; may be empty. */
  className: string;
}

/** The navigation state that takes it to the AI page. */
export const voiceDraftState = (draft: VoiceDraft) => ({ voiceDraft: draft });

/** The draft that a navigation state carries, whatever has written it. */
export function readVoiceDraft(state: unknown): Record<keyof VoiceDraft, string> | undefined {
  const draft = isObject(state) ? state.voiceDraft : undefined;
  if (!isObject(draft)) return undefined;
  const text = (key: keyof VoiceDraft) => (typeof draft[key] === "string" ? draft[key] : "");
  return { type: text("type"), chapter: text("chapter"), className: text("className") };
}
