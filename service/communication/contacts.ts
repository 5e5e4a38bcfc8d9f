import type { Contact, ContactState } from "../../src/communication/messages/directMessages";
import { distinctNames } from "../../src/core/school/distinctNames";
import { allRoles, allStaffRoles, leadershipRoles } from "../../src/core/school/roles";
import { polishOrder } from "../../src/core/text/polishOrder";
import { isOwner } from "../administration/isOwner";
import type { Call } from "../http/call";
import { classesFor } from "../journal/clubs/clubPupils";
import { clubsIn } from "../journal/clubs/clubStore";
import { peopleTables, visibleTo } from "../rights";
import type { Store } from "../store/openStore";
import type { User } from "../store/users";

/** One user's block of another. Neither of them can then write to the other. */
const blocksIn = (store: Store) => store.collection<Record<string, never>>("contactBlocks");
const blockId = (blockerId: string, blockedId: string) => `${blockerId}:${blockedId}`;

/**
 * The users with whom the user can exchange messages, sorted by role and name: first staff, then
 * parents, then pupils.
 */
export function contactsOf(store: Store, user: User): User[] {
  const mayWrite = writingRule(store, user);
  const blocked = blockedWith(store, user);
  return store.people
    .usersOf(user.schoolId)
    .filter((member) => mayWrite(member) && !blocked.has(member.id))
    .sort(
      (a, b) => allRoles.indexOf(a.role) - allRoles.indexOf(b.role) || polishOrder(a.name, b.name),
    );
}

/** Shows parents with their children, but only those that the user may see. */
export function showContact(store: Store, user: User, { id, name, role }: User): Contact {
  const pupils = pupilNames(store, user);
  if (role !== "PARENT") return { id, name: pupils.get(id) ?? name, role };
  const children = store.people.childrenOf(id).flatMap((childId) => pupils.get(childId) ?? []);
  return children.length ? { id, name, role, children } : { id, name, role };
}

/** The names of the pupils that the user may see, by ID. */
const pupilNames = (store: Store, user: User): ReadonlyMap<string, string> =>
  store.cached(peopleTables, `pupil names ${user.id}`, () => {
    const { pupils, classesThisYear, classIdsOf } = visibleTo(store, user);
    const listed = pupils.map(({ id, name }) => ({ id, name, classIds: classIdsOf(id) }));
    return new Map(distinctNames(listed, classesThisYear).map(({ id, name }) => [id, name]));
  });

export function contactState(store: Store, user: User, otherId: string): ContactState {
  const other = store.people.user(otherId);
  const own = blocksIn(store).find(user.schoolId, blockId(user.id, otherId)) !== undefined;
  const mayWrite = other !== undefined && writingRule(store, user)(other);
  return { own, unavailable: !mayWrite || blockedWith(store, user).has(otherId) };
}

export function setBlocked({ store, school, user }: Call, otherId: string, blocked: boolean): void {
  const id = blockId(user.id, otherId);
  if (!blocked) blocksIn(store).remove(school.id, id);
  else if (!blocksIn(store).find(school.id, id)) blocksIn(store).add(school.id, user.id, {}, id);
}

/** The ids of all users who have blocked the user or whom the user has blocked. */
function blockedWith(store: Store, user: User): Set<string> {
  const pairs = blocksIn(store)
    .list(user.schoolId)
    .map(({ id }) => id.split(":"));
  return new Set(pairs.filter((pair) => pair.includes(user.id)).flat());
}

/**
 * Staff can write to each other and to families of their classes, school leaders to everyone.
 * Families can write only to school leaders and to the staff of their classes. In a learning space,
 * the owner and each pupil can write to each other. A club's teacher counts as staff of every class
 * that may join the club.
 */
function writingRule(store: Store, user: User): (other: User) => boolean {
  const { people } = store;
  const classIds = people.classIdsByUser(user.schoolId);
  const clubs = clubsIn(store).list(user.schoolId);
  const classesOf = ({ id, role }: User): string[] => {
    const members = role === "PARENT" ? people.childrenOf(id) : [id];
    const led = clubs.filter(({ data }) => data.teacherId === id);
    return [
      ...members.flatMap((member) => classIds.get(member) ?? []),
      ...led.flatMap((club) => classesFor(store, user.schoolId, club).map((entry) => entry.id)),
    ];
  };
  const ownClassIds = new Set(classesOf(user));
  const school = people.school(user.schoolId);
  const isLeader = ({ role }: User) => leadershipRoles.includes(role);

  return (other) => {
    if (!other.active || other.id === user.id || other.schoolId !== user.schoolId) return false;
    if (isLeader(user) || isLeader(other)) return true;
    if (school && (isOwner(school, user) || isOwner(school, other))) return true;
    const [userIsStaff, otherIsStaff] = [user, other].map(({ role }) =>
      allStaffRoles.includes(role),
    );
    if (userIsStaff && otherIsStaff) return true;
    return userIsStaff !== otherIsStaff && classesOf(other).some((id) => ownClassIds.has(id));
  };
}
