import type { ClubCandidate, ClubDetails } from "./club";

/** The request IDs of enrolments, by club and pupil. A retry after any error uses the same ID. */
export type ClubRequestIds = Map<string, string>;

const keyOf = (clubId: string, pupilId: string) => `${clubId}:${pupilId}`;

export function enrollmentRequestId(ids: ClubRequestIds, clubId: string, pupilId: string): string {
  const key = keyOf(clubId, pupilId);
  const id = ids.get(key) ?? crypto.randomUUID();
  ids.set(key, id);
  return id;
}

export const forgetRequestId = (ids: ClubRequestIds, clubId: string, pupilId: string) =>
  ids.delete(keyOf(clubId, pupilId));

/**
 * Removes the IDs of enrolments that the server has, even if their responses were lost. If the
 * pupil left the club and joined again with the old ID, the server would only repeat its old
 * response.
 */
export function forgetSavedEnrollments(
  ids: ClubRequestIds,
  { club }: ClubDetails,
  candidates: readonly ClubCandidate[] | undefined,
): void {
  for (const { studentId, enrollment } of club.my) {
    if (enrollment) forgetRequestId(ids, club.id, studentId);
  }
  if (!candidates) return;
  const notEnrolled = new Set(candidates.map(({ id }) => keyOf(club.id, id)));
  for (const key of ids.keys()) {
    if (key.startsWith(keyOf(club.id, "")) && !notEnrolled.has(key)) ids.delete(key);
  }
}
