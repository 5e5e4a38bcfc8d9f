import type { ClubCandidate, ClubDetails } from "./club";

/**
 * The ids of enrolments that were sent, by club and pupil: whatever went wrong, the next attempt is
 * the same operation.
 */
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
 * An enrolment that shows has arrived, though its answer was lost. Its id would make the next one,
 * after a withdrawal, repeat this success and enrol nobody.
 */
export function forgetArrived(
  ids: ClubRequestIds,
  { club }: ClubDetails,
  candidates: readonly ClubCandidate[] | undefined,
): void {
  for (const { studentId, enrollment } of club.my) {
    if (enrollment) forgetRequestId(ids, club.id, studentId);
  }
  if (!candidates) return;
  const free = new Set(candidates.map(({ id }) => keyOf(club.id, id)));
  for (const key of ids.keys()) {
    if (key.startsWith(keyOf(club.id, "")) && !free.has(key)) ids.delete(key);
  }
}
