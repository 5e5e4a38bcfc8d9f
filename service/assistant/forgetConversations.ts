import { defaultSchoolSettings } from "../../src/administration/settings/schoolSettings";
import type { Store } from "../store/openStore";

const DAY = 86_400_000;

/** What people and the assistant have said to each other; a reported answer keeps a copy of its own. */
const conversations = ["assistantAnswers", "assistantConversations", "tutorConversations"];

/** Forgets the conversations that are older than their school wants to keep them. */
export function forgetConversations(store: Store): void {
  for (const { id: schoolId, settings } of store.people.schools()) {
    const { retentionDays = defaultSchoolSettings.retentionDays } = settings;
    const oldest = new Date(Date.now() - retentionDays * DAY).toISOString();
    for (const name of conversations) {
      const collection = store.collection<object>(name);
      for (const { id, ownerId, updatedAt } of collection.list(schoolId)) {
        if (updatedAt >= oldest) continue;
        collection.remove(schoolId, id);
        store.operations.forgetConversation(ownerId, id);
      }
    }
  }
}
