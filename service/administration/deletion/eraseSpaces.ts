import type { Store } from "../../store/openStore";
import { deleteUnpaidOrders } from "../commerce/orders";
import { type Deletion, deletionsIn } from "./deletionStore";

/**
 * Collections that stay after the users are erased: orders, since paid ones must be kept by law,
 * and the fact that an account was deleted.
 */
const keptCollections = ["accountDeletions", "orders"];

/** Erases the personal data of deleted learning spaces that were not restored in time. */
export function eraseSpaces(store: Store): void {
  const now = new Date().toISOString();
  const isDue = ({ data: { status, eraseAfter } }: Deletion) =>
    status === "SCHEDULED" && eraseAfter <= now;
  for (const { id: schoolId } of store.people.schools()) {
    const deletions = deletionsIn(store).list(schoolId);
    if (!deletions.some(isDue)) continue;
    store.eraseSpace(schoolId, keptCollections);
    deleteUnpaidOrders(store, schoolId);
    for (const deletion of deletions) {
      const status = isDue(deletion) ? "ERASED" : deletion.data.status;
      const withoutTexts = { ...deletion.data, status, reason: "", decisionNote: "" };
      deletionsIn(store).update(schoolId, deletion, withoutTexts);
    }
  }
}
