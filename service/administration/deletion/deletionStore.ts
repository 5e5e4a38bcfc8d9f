import type {
  AccountDeletionStatus,
  DeletionDecider,
} from "../../../src/administration/deletion/accountDeletion";
import type { Document } from "../../store/documents";
import type { Store } from "../../store/openStore";
import type { User } from "../../store/users";

interface StoredDeletion {
  status: AccountDeletionStatus;
  routedTo: DeletionDecider;
  reason: string;
  subscriptionAcknowledged: boolean;
  decidedAt: string;
  decisionNote: string;
  /** Empty for what nothing is erased after. */
  eraseAfter: string;
  /** The accounts that it has switched off, and which alone come back with it. */
  disabled: readonly string[];
}

export type Deletion = Document<StoredDeletion>;

/** Wishes to end an account, each its user's own. */
export const deletionsIn = (store: Store) => store.collection<StoredDeletion>("accountDeletions");

export const latestDeletion = (
  store: Store,
  { schoolId, id }: Pick<User, "schoolId" | "id">,
): Deletion | undefined => deletionsIn(store).list(schoolId, id)[0];

export const newDeletion = (
  routedTo: DeletionDecider,
  wish: Pick<StoredDeletion, "reason"> & { subscriptionAcknowledged?: boolean },
): StoredDeletion => ({
  status: "PENDING_SCHOOL",
  routedTo,
  reason: wish.reason,
  subscriptionAcknowledged: wish.subscriptionAcknowledged ?? false,
  decidedAt: "",
  decisionNote: "",
  eraseAfter: "",
  disabled: [],
});

/** Switches accounts off and signs them out everywhere; answers those that were on. */
export function switchOff(store: Store, users: readonly User[]): string[] {
  const active = users.filter((user) => user.active);
  for (const user of active) {
    store.people.saveUser({ ...user, active: false });
    store.sessions.endAll(user.id);
    store.sessions.dropLinks(user.id);
  }
  return active.map(({ id }) => id);
}
