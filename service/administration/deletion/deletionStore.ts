import type {
  AccountDeletionStatus,
  DeletionDecider,
} from "../../../src/administration/deletion/accountDeletion";
import type { StoredDocument } from "../../store/documents";
import type { Store } from "../../store/openStore";
import type { User } from "../../store/users";

interface StoredDeletion {
  status: AccountDeletionStatus;
  routedTo: DeletionDecider;
  reason: string;
  subscriptionAcknowledged: boolean;
  decidedAt: string;
  decisionNote: string;
  /** Empty if no data will be erased. */
  eraseAfter: string;
  /**
   * The ids of the accounts that this deletion has disabled. Only these are enabled again if it is
   * cancelled.
   */
  disabled: readonly string[];
}

export type Deletion = StoredDocument<StoredDeletion>;

/** Deletions and requests for them. Their owner is the user whose account is to be deleted. */
export const deletionsIn = (store: Store) => store.collection<StoredDeletion>("accountDeletions");

export const latestDeletion = (
  store: Store,
  { schoolId, id }: Pick<User, "schoolId" | "id">,
): Deletion | undefined => deletionsIn(store).list(schoolId, id)[0];

export const newDeletion = (
  routedTo: DeletionDecider,
  input: Pick<StoredDeletion, "reason"> & { subscriptionAcknowledged?: boolean },
): StoredDeletion => ({
  status: "PENDING_SCHOOL",
  routedTo,
  reason: input.reason,
  subscriptionAcknowledged: input.subscriptionAcknowledged ?? false,
  decidedAt: "",
  decisionNote: "",
  eraseAfter: "",
  disabled: [],
});

/** Disables accounts and signs them out everywhere. Returns the ids of those that were enabled. */
export function disableAccounts(store: Store, users: readonly User[]): string[] {
  const active = users.filter((user) => user.active);
  for (const user of active) {
    store.people.saveUser({ ...user, active: false });
    store.sessions.endAll(user.id);
    store.sessions.dropLinks(user.id);
  }
  return active.map(({ id }) => id);
}
