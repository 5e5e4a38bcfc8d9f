import { defaultSchoolSettings } from "../../src/administration/settings/schoolSettings";
import type { Store } from "../store/openStore";

const DAY = 86_400_000;

/** Users' conversations with the assistant and the tutor. Reported answers have a separate copy. */
const conversations = ["assistantAnswers", "assistantConversations", "tutorConversations"];

/** Deletes conversations that are older than the school's limit. */
export function deleteOldConversations(store: Store): void {
  for (const { id: schoolId, settings } of store.people.schools()) {
    const { retentionDays = defaultSchoolSettings.retentionDays } = settings;
    const oldest = new Date(Date.now() - retentionDays * DAY).toISOString();
    for (const name of conversations) {
      const collection = store.collection<object>(name);
      for (const { id, ownerId, updatedAt } of collection.list(schoolId)) {
        if (updatedAt >= oldest) continue;
        collection.remove(schoolId, id);
        store.operations.deleteConversation(ownerId, id);
      }
    }
  }
}
