import type { Store } from "../../store/openStore";
import { deletionsIn } from "./deletionStore";

/**
 * What outlives its people besides the school's records: who has paid for what, as the law wants it,
 * and that an account was deleted.
 */
const keptCollections = ["accountDeletions", "orders"];

/** Erases the personal data of spaces that nobody has brought back in time. */
export function eraseSpaces(store: Store): void {
  const now = new Date().toISOString();
  for (const { id: schoolId } of store.people.schools()) {
    for (const deletion of deletionsIn(store).list(schoolId)) {
      const { status, eraseAfter } = deletion.data;
      if (status !== "SCHEDULED" || eraseAfter > now) continue;
      store.eraseSpace(schoolId, keptCollections);
      const erased = { ...deletion.data, status: "ERASED", reason: "" } as const;
      deletionsIn(store).update(schoolId, deletion, erased);
    }
  }
}
