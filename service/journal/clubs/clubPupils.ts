import type { Store } from "../../store/openStore";
import type { School, StoredClass } from "../../store/users";
import { type ClubDocument, type EnrollmentDocument, enrollmentsIn } from "./clubStore";

/**
 * The classes that may join: those that were chosen one by one or by level, or the whole school if
 * none were chosen. Classes of former years count only if chosen one by one, since their pupils are
 * on another level now.
 */
export function classesFor({ people }: Store, schoolId: string, { data }: ClubDocument) {
  const { classIds, grades } = data;
  const current = people.school(schoolId)?.settings.year;
  const isForAll = !classIds.length && !grades.length;
  const isEligible = ({ id, grade, year }: StoredClass) =>
    classIds.includes(id) || (year === current && (isForAll || grades.includes(grade)));
  return people.classesOf(schoolId).filter(isEligible);
}

/** Returns a function that finds the names of a pupil's classes in the current year. */
export function classNamesIn({ people }: Store, school: School) {
  const classes = people.classesOf(school.id).filter(({ year }) => year === school.settings.year);
  const classIdsByUser = people.classIdsByUser(school.id);
  return (pupilId: string): string[] =>
    classes.filter(({ id }) => classIdsByUser.get(pupilId)?.includes(id)).map(({ name }) => name);
}

/**
 * The enrolments of all pupils who are members, wait for a place or ask to join, sorted by how long
 * they have had this status, longest first.
 */
export const currentEnrollments = (
  store: Store,
  schoolId: string,
  { id }: Pick<ClubDocument, "id">,
): EnrollmentDocument[] =>
  enrollmentsIn(store)
    .list(schoolId, id)
    .filter(({ data }) => !data.ended)
    // Oldest first, in case two have the same `since`.
    .reverse()
    .sort((one, other) => one.data.since.localeCompare(other.data.since));

export const withStatus = (
  enrollments: readonly EnrollmentDocument[],
  status: EnrollmentDocument["data"]["status"],
) => enrollments.filter(({ data }) => data.status === status);

export function freePlaces(
  { data }: ClubDocument,
  enrollments: readonly EnrollmentDocument[],
): number {
  const taken = withStatus(enrollments, "ENROLLED").length;
  return data.capacity === null ? Number.POSITIVE_INFINITY : Math.max(0, data.capacity - taken);
}
