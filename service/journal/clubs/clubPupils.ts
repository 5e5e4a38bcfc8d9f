import type { Store } from "../../store/openStore";
import type { School, StoredClass } from "../../store/users";
import { type ClubDocument, type EnrollmentDocument, enrollmentsIn } from "./clubStore";

/**
 * The classes that may take part: those named, those of the named levels, else the whole school.
 * Pupils stay in the classes of former years, whose level is no longer theirs.
 */
export function classesFor({ people }: Store, schoolId: string, { data }: ClubDocument) {
  const { classIds, grades } = data;
  const current = people.school(schoolId)?.settings.year;
  const isForAll = !classIds.length && !grades.length;
  const isMeant = ({ id, grade, year }: StoredClass) =>
    classIds.includes(id) || (year === current && (isForAll || grades.includes(grade)));
  return people.classesOf(schoolId).filter(isMeant);
}

/** Answers the names of a pupil's classes in the current year. */
export function classNamesIn({ people }: Store, school: School) {
  const classes = people.classesOf(school.id).filter(({ year }) => year === school.settings.year);
  const places = people.classIdsByUser(school.id);
  return (pupilId: string): string[] =>
    classes.filter(({ id }) => places.get(pupilId)?.includes(id)).map(({ name }) => name);
}

/** All who take part, wait or ask to, in the order in which they came to it. */
export const enrollmentsOf = (
  store: Store,
  schoolId: string,
  { id }: Pick<ClubDocument, "id">,
): EnrollmentDocument[] =>
  enrollmentsIn(store)
    .list(schoolId, id)
    .filter(({ data }) => !data.ended)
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
