import { isObject } from "../core/isObject";
import type { Material } from "../journal/records/recordRules";

/**
 * A request from another screen to prepare a material: the AI page opens its material studio with
 * it.
 */
export interface MaterialDraft {
  type: Material["type"];
  chapter: string;
  /** The name of the school class, in lower case; may be empty. */
  className: string;
}

/** The navigation state that passes the draft to the AI page. */
export const materialDraftState = (draft: MaterialDraft) => ({ voiceDraft: draft });

/** Reads the draft from a navigation state, which may contain anything. */
export function readMaterialDraft(state: unknown): Record<keyof MaterialDraft, string> | undefined {
  const draft = isObject(state) ? state.voiceDraft : undefined;
  if (!isObject(draft)) return undefined;
  const text = (key: keyof MaterialDraft) => (typeof draft[key] === "string" ? draft[key] : "");
  return { type: text("type"), chapter: text("chapter"), className: text("className") };
}
