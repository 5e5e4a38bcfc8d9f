import type { DeletionDecider } from "../../../src/administration/deletion/accountDeletion";
import { leadershipRoles, platformAdminRoles } from "../../../src/core/school/roles";
import type { Store } from "../../store/openStore";
import type { School, User } from "../../store/users";
import { isOwner } from "../isOwner";
import { mayManageClient } from "../platformRights";

/**
 * Who must decide about deleting the user's account: the owner of their learning space, or their
 * school's leaders. The platform's operators decide about leaders and school authorities.
 */
export function requiredDecider({ accountType }: School, { role }: User): DeletionDecider {
  if (accountType !== "SCHOOL") return "OWNER";
  return leadershipRoles.includes(role) || role === "DISTRICT_ADMIN" ? "PLATFORM" : "SCHOOL";
}

/** The kind of decider that the user is. Undefined if they can't decide about any account. */
export function decidesAs(school: School, user: User): DeletionDecider | undefined {
  if (isOwner(school, user)) return "OWNER";
  if (platformAdminRoles.includes(user.role)) return "PLATFORM";
  return leadershipRoles.includes(user.role) ? "SCHOOL" : undefined;
}

/**
 * The users who can decide about a request from this school. Operators decide for all schools that
 * they may manage, others only for their own.
 */
export function usersWhoDecide(
  { people }: Store,
  school: School,
  decider: DeletionDecider,
): User[] {
  const schools = decider === "PLATFORM" ? people.schools() : [school];
  return schools.flatMap((one) =>
    people
      .usersOf(one.id)
      .filter((user) => user.active && decidesAs(one, user) === decider)
      .filter((user) => decider !== "PLATFORM" || mayManageClient(user, school)),
  );
}
