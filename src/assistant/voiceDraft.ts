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
