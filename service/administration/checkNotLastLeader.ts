import { leadershipRoles } from "../../src/core/school/roles";
import { Refusal } from "../http/refusal";
import type { Store } from "../store/openStore";
import type { User } from "../store/users";

export const lastLeaderMessage =
  "To jedyne aktywne konto dyrekcji w tej szkole. Najpierw daj taki dostęp innej osobie.";

/**
 * Whether this is the school's last active leader. Without one, nobody could enable accounts again.
 */
export function isLastLeader({ people }: Store, leaving: User): boolean {
  const isLeader = ({ active, role }: User) => active && leadershipRoles.includes(role);
  const others = people.usersOf(leaving.schoolId).filter(({ id }) => id !== leaving.id);
  return isLeader(leaving) && !others.some(isLeader);
}

/** Call this before an account is disabled or erased. */
export function checkNotLastLeader(store: Store, leaving: User): void {
  if (isLastLeader(store, leaving)) throw new Refusal(409, lastLeaderMessage, "LAST_LEADER");
}
