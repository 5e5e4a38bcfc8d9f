import type { DeletionDecider } from "../../../src/administration/deletion/accountDeletion";
import { leadershipRoles, platformAdminRoles } from "../../../src/core/school/roles";
import type { Store } from "../../store/openStore";
import type { School, User } from "../../store/users";
import { isOwner } from "../isOwner";
import { reaches } from "../platformReach";

/** Who decides on an account: nobody's own leader, so those of a school turn to the platform. */
export function deciderOf({ accountType }: School, { role }: User): DeletionDecider {
  if (accountType !== "SCHOOL") return "OWNER";
  return leadershipRoles.includes(role) || role === "DISTRICT_ADMIN" ? "PLATFORM" : "SCHOOL";
}

/** On whose accounts the user decides, if on any. */
export function decidesFor(school: School, user: User): DeletionDecider | undefined {
  if (isOwner(school, user)) return "OWNER";
  if (platformAdminRoles.includes(user.role)) return "PLATFORM";
  return leadershipRoles.includes(user.role) ? "SCHOOL" : undefined;
}

/** Operators look after every school within their reach, all others after their own. */
export function decidersFor({ people }: Store, school: School, decider: DeletionDecider): User[] {
  const schools = decider === "PLATFORM" ? people.schools() : [school];
  return schools.flatMap((one) =>
    people
      .usersOf(one.id)
      .filter((user) => user.active && decidesFor(one, user) === decider)
      .filter((user) => decider !== "PLATFORM" || reaches(user, school)),
  );
}
