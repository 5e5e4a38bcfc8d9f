import { allStaffRoles, leadershipRoles } from "../src/core/school/roles";
import { surname } from "../src/core/text/personName";
import { polishOrder } from "../src/core/text/polishOrder";
import { isOwner } from "./administration/isOwner";
import type { Call } from "./http/call";
import { Refusal } from "./http/refusal";
import type { StoredDocument } from "./store/documents";
import type { Store } from "./store/openStore";
import type { StoredClass, User } from "./store/users";

/** The classes and people that a user may see. */
export interface VisiblePeople {
  /** Whether the user may see the whole school or space. */
  seesAll: boolean;
  /** Includes classes of former years. */
  classes: readonly StoredClass[];
  classesThisYear: readonly StoredClass[];
  pupils: readonly User[];
  staff: readonly User[];
  /** The classes of any user of the school, without regard to rights. */
  classIdsOf: (userId: string) => string[];
  hasClass: (classId: string) => boolean;
  hasPupil: (pupilId: string) => boolean;
  /** Whether the user may see this pupil, and the pupil belongs to the class. */
  hasPupilOf: (classId: string, pupilId: string) => boolean;
  /** The class's pupils, sorted as in its register. Leaves out those that the user may not see. */
  pupilsOf: (classId: string) => User[];
}

/**
 * The only place that decides who sees whom: leaders see the whole school and owners their whole
 * space, staff the classes they work with, parents their children, pupils themselves. All users see
 * the staff.
 */
export const visibleTo = (store: Store, user: User): VisiblePeople =>
  store.cached(peopleTables, `visible ${user.id}`, () => findVisiblePeople(store, user));

export const peopleTables = ["schools", "users", "classes", "memberships", "guardians"] as const;

function findVisiblePeople({ people }: Store, user: User): VisiblePeople {
  const classIdsByUser = people.classIdsByUser(user.schoolId);
  const classIdsOf = (userId: string) => classIdsByUser.get(userId) ?? [];
  const members = people.usersOf(user.schoolId).filter((member) => member.active);
  const school = people.school(user.schoolId);
  const seesAll =
    leadershipRoles.includes(user.role) || (school !== undefined && isOwner(school, user));
  const childIds = user.role === "PARENT" ? people.childrenOf(user.id) : [];

  const ownClassIds = new Set([user.id, ...childIds].flatMap(classIdsOf));
  const maySee = (pupil: User) => {
    if (seesAll) return true;
    if (user.role === "STUDENT") return pupil.id === user.id;
    if (user.role === "PARENT") return childIds.includes(pupil.id);
    return classIdsOf(pupil.id).some((id) => ownClassIds.has(id));
  };

  const classes = people
    .classesOf(user.schoolId)
    .filter((entry) => seesAll || ownClassIds.has(entry.id));
  const pupils = members
    .filter((member) => member.role === "STUDENT" && maySee(member))
    .sort(bySurname);
  const classIds = new Set(classes.map((entry) => entry.id));
  const pupilIds = new Set(pupils.map((pupil) => pupil.id));
  const currentYear = school?.settings.year;
  return {
    seesAll,
    classes,
    classesThisYear: classes.filter(({ year }) => year === currentYear),
    pupils,
    staff: members.filter((member) => allStaffRoles.includes(member.role)),
    classIdsOf,
    hasClass: (id) => classIds.has(id),
    hasPupil: (id) => pupilIds.has(id),
    hasPupilOf: (classId, id) => pupilIds.has(id) && classIdsOf(id).includes(classId),
    pupilsOf: (classId) => pupils.filter(({ id }) => classIdsOf(id).includes(classId)),
  };
}

/** Rejects a class that the form can't have offered to this user. */
export function checkClass({ hasClass }: VisiblePeople, classId: string): void {
  if (!hasClass(classId)) throw Refusal.field("classId", "Wybierz klasę z listy.");
}

export function checkPupil(
  { hasPupilOf }: VisiblePeople,
  classId: string,
  studentId: string,
): void {
  if (!hasPupilOf(classId, studentId)) {
    throw Refusal.field("studentId", "Wybierz ucznia tej klasy.");
  }
}

/** Sorts as a class register does. */
export function bySurname(one: Pick<User, "name">, other: Pick<User, "name">): number {
  return polishOrder(surname(one.name), surname(other.name)) || polishOrder(one.name, other.name);
}

/**
 * Returns a document that the user owns. For everyone else, even school leaders, it throws the same
 * refusal as for a missing document.
 */
export function ownDocument<Data>(
  { school, user }: Call,
  documents: { find: (schoolId: string, id: string) => StoredDocument<Data> | undefined },
  id: string,
  refusal = Refusal.notFound(),
): StoredDocument<Data> {
  const found = documents.find(school.id, id);
  if (found?.ownerId === user.id) return found;
  throw refusal;
}
