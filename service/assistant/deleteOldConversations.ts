import { defaultSchoolSettings } from "../../src/administration/settings/schoolSettings";
import type { Store } from "../store/openStore";

const DAY = 86_400_000;

/**
 * Users' conversations with the assistant and the tutor. Reports keep their own copy of an answer.
 */
const collectionNames = ["assistantAnswers", "assistantConversations", "tutorConversations"];

/** Deletes conversations that haven't changed for longer than the school's limit. */
export function deleteOldConversations(store: Store): void {
  for (const { id: schoolId, settings } of store.people.schools()) {
    const { retentionDays = defaultSchoolSettings.retentionDays } = settings;
    const oldest = new Date(Date.now() - retentionDays * DAY).toISOString();
    for (const name of collectionNames) {
      const collection = store.collection<object>(name);
      for (const { id, ownerId, updatedAt } of collection.list(schoolId)) {
        if (updatedAt >= oldest) continue;
        collection.remove(schoolId, id);
        // Its messages are also in the responses that the server keeps for repeated requests.
        store.operations.deleteForConversation(ownerId, id);
      }
    }
  }
}
