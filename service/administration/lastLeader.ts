import { leadershipRoles } from "../../src/core/school/roles";
import { Refusal } from "../http/refusal";
import type { Store } from "../store/openStore";
import type { User } from "../store/users";

/**
 * To be asked before an account is switched off or erased: a school without an active leader has
 * nobody left who could open it again.
 */
export function checkLeaderStays({ people }: Store, leaving: User): void {
  const isLeader = ({ active, role }: User) => active && leadershipRoles.includes(role);
  const others = people.usersOf(leaving.schoolId).filter(({ id }) => id !== leaving.id);
  if (!isLeader(leaving) || others.some(isLeader)) return;
  throw new Refusal(
    409,
    "To jedyne aktywne konto dyrekcji w tej szkole. Najpierw daj taki dostęp innej osobie.",
    "LAST_LEADER",
  );
}
