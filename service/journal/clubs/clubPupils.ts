import type { Store } from "../../store/openStore";
import type { StoredClass } from "../../store/users";
import { type ClubDocument, type EnrollmentDocument, enrollmentsIn } from "./clubStore";

/** The classes that may take part: those named, those of the named levels, else the whole school. */
export function classesFor({ people }: Store, schoolId: string, { data }: ClubDocument) {
  const { classIds, grades } = data;
  const isForAll = !classIds.length && !grades.length;
  const isMeant = ({ id, grade }: StoredClass) => classIds.includes(id) || grades.includes(grade);
  return people.classesOf(schoolId).filter((entry) => isForAll || isMeant(entry));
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
