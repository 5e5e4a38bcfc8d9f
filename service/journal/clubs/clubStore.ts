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

const ownClubsIn = (store: Store) => store.collection<StoredClub>("clubs");

/**
 * All clubs of a school: first those of this collection, newest first, then those that exist only
 * as older records of the kind `clubs`. Invalid ones are left out.
 */
export function clubsIn(store: Store) {
  const own = ownClubsIn(store);
  const list = (schoolId: string): ClubDocument[] => {
    const clubs = own.list(schoolId);
    const known = new Set(clubs.map(({ id }) => id));
    const older = store.records.list(schoolId, "clubs").filter(({ id }) => !known.has(id));
    return [...clubs, ...older.flatMap(fromOlderList)];
  };
  return {
    ...own,
    list,
    find: (schoolId: string, id: string) => list(schoolId).find((club) => club.id === id),
  };
}

/** Converts an older record. It is stored in the new collection only when the club is changed. */
function fromOlderList(entry: StoredRecord<"clubs">): ClubDocument[] {
  const { id, ownerId, version, createdAt, classId, data } = entry;
  const { type, day, ...schedule } = data;
  if (data.start >= data.end) return [];
  const club: StoredClub = {
    ...schedule,
    kind: type,
    room: "",
    weekday: weekday(day),
    dateFrom: day,
    dateTo: endOfYear(day),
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

/** The next 30th of June, which may be this day. */
function endOfYear(day: string): string {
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
