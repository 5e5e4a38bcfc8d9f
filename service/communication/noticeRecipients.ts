/*
 * Turns a pupil, a class or a set of roles into the people a notice is for, and leaves sending to
 * the caller. Class notices are built from family notices, and those from the guardians' notice,
 * so a guardian with two pupils in a class is addressed once for each child.
 */
import type { Role } from "../../src/core/school/roles";
import type { Store } from "../store/openStore";
import type { AnyRecord } from "../store/records";
import type { AddressedNotice, Notice } from "./notify";
import { peopleOf } from "./peopleOf";

export function toGuardians(
  { people }: Store,
  { studentId }: Pick<AnyRecord, "studentId">,
  notice: Notice,
): AddressedNotice {
  // Takes the text before the first space, so "Anna Maria Lis" gives "Anna".
  const [firstName] = people.nameOf(studentId).split(" ");
  return { to: people.guardiansOf(studentId), ...notice, child: firstName };
}

/** Addresses a notice to a pupil and the guardians. */
export const toFamily = (
  store: Store,
  { studentId }: Pick<AnyRecord, "studentId">,
  notice: Notice,
): AddressedNotice[] => [{ to: [studentId], ...notice }, toGuardians(store, { studentId }, notice)];

/** Addresses a notice to each family of the record's class. */
export const toClass = (
  store: Store,
  { schoolId, classId }: AnyRecord,
  notice: Notice,
): AddressedNotice[] =>
  peopleOf(store, schoolId, classId).pupils.flatMap(({ id: studentId }) =>
    toFamily(store, { studentId }, notice),
  );

/**
 * Inactive accounts are left out, whatever their role.
 */
export const userIdsWithRoles = (
  roles: readonly Role[],
  store: Store,
  { schoolId }: Pick<AnyRecord, "schoolId">,
) =>
  store.people
    .usersOf(schoolId)
    .filter(({ role, active }) => active && roles.includes(role))
    .map(({ id }) => id);
