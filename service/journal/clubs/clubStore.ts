import { weekday } from "../../../src/core/time/dates";
import type {
  ClubAttendance,
  ClubOccurrence,
  ClubState,
  EnrollmentState,
} from "../../../src/journal/clubs/club";
import type { ClubInput } from "../../../src/journal/clubs/clubRules";
import type { StoredDocument } from "../../store/documents";
import type { Store } from "../../store/openStore";
import type { StoredRecord } from "../../store/records";

export interface StoredClub extends ClubInput {
  status: ClubState;
  /** Why the club was cancelled. */
  statusReason: string;
}

export type ClubDocument = StoredDocument<StoredClub>;

/**
 * The collection of clubs. Its `list` and `find` also return clubs that exist only as older records
 * of the kind `clubs`; these come last.
 */
export function clubsIn(store: Store) {
  const collection = store.collection<StoredClub>("clubs");
  const list = (schoolId: string): ClubDocument[] => {
    const clubs = collection.list(schoolId);
    const known = new Set(clubs.map(({ id }) => id));
    const older = store.records.list(schoolId, "clubs").filter(({ id }) => !known.has(id));
    return [...clubs, ...older.flatMap(fromOlderRecord)];
  };
  return {
    ...collection,
    list,
    find: (schoolId: string, id: string) => list(schoolId).find((club) => club.id === id),
  };
}

/**
 * Converts an older record to a club, which is stored in the collection once somebody changes it.
 * Leaves out records that end before they start.
 */
function fromOlderRecord(record: StoredRecord<"clubs">): ClubDocument[] {
  const { id, ownerId, version, createdAt, classId, data } = record;
  const { type, day, ...schedule } = data;
  if (data.start >= data.end) return [];
  const club: StoredClub = {
    ...schedule,
    kind: type,
    room: "",
    weekday: weekday(day),
    dateFrom: day,
    dateTo: endOfSchoolYear(day),
    classIds: classId ? [classId] : [],
    grades: [],
    capacity: null,
    feeAmount: null,
    feeNote: "",
    enrollmentOpen: true,
    status: "ACTIVE",
    statusReason: "",
  };
  return [{ id, ownerId, version, createdAt, updatedAt: createdAt, data: club }];
}

/** The last day of the school year: the next 30th of June, or this day if it is one. */
function endOfSchoolYear(day: string): string {
  const [year = 0, month = 0] = day.split("-").map(Number);
  return `${month > 6 ? year + 1 : year}-06-30`;
}

/** A pupil's membership or request. Its owner is the club. */
export interface StoredEnrollment {
  studentId: string;
  status: EnrollmentState;
  /** When the pupil got this status. The longest waiting pupil gets the next free place. */
  since: string;
  /**
   * True after a request was declined or withdrawn, or the pupil has left. Kept only as history.
   */
  ended: boolean;
}

export type EnrollmentDocument = StoredDocument<StoredEnrollment>;

export const enrollmentsIn = (store: Store) =>
  store.collection<StoredEnrollment>("clubEnrollments");

export interface StoredAttendance {
  status: ClubAttendance;
  /** How late the pupil came. */
  minutes: number;
  note: string;
  version: number;
}

/** A meeting that was cancelled or has attendance. Its owner is the club. */
export interface StoredMeeting extends ClubOccurrence {
  /** By pupil id. */
  attendance: Record<string, StoredAttendance>;
}

export const meetingsIn = (store: Store) => store.collection<StoredMeeting>("clubMeetings");

export const meetingId = (clubId: string, day: string) => `${clubId}:${day}`;
