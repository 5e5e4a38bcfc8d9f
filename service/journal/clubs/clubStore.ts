import { weekday } from "../../../src/core/time/dates";
import type {
  ClubAttendance,
  ClubOccurrence,
  ClubState,
  EnrollmentState,
} from "../../../src/journal/clubs/club";
import type { ClubInput } from "../../../src/journal/clubs/clubRules";
import type { Document } from "../../store/documents";
import type { Store } from "../../store/openStore";
import type { StoredRecord } from "../../store/records";

export interface StoredClub extends ClubInput {
  status: ClubState;
  /** Why it was cancelled. */
  statusReason: string;
}

export type ClubDocument = Document<StoredClub>;

const ownClubsIn = (store: Store) => store.collection<StoredClub>("clubs");

/** All clubs of a school, newest first; the entries of the older list count as far as they can. */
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

/** An entry becomes a club of its own with the first change; until then it stays where it is. */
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

/** The last day of June in the day's school year. */
function endOfYear(day: string): string {
  const [year = 0, month = 0] = day.split("-").map(Number);
  return `${month > 6 ? year + 1 : year}-06-30`;
}

/** A pupil's way into a club and out of it; it belongs to the club. */
export interface StoredEnrollment {
  studentId: string;
  status: EnrollmentState;
  /** When it came to this state: whoever has waited longest is next. */
  since: string;
  /** Declined, cancelled or given up; kept for the club's history only. */
  ended: boolean;
}

export type EnrollmentDocument = Document<StoredEnrollment>;

export const enrollmentsIn = (store: Store) =>
  store.collection<StoredEnrollment>("clubEnrollments");

export interface StoredPresence {
  status: ClubAttendance;
  minutes: number;
  note: string;
  version: number;
}

/** What has become of one meeting; it belongs to the club. */
export interface StoredMeeting extends ClubOccurrence {
  /** By pupil. */
  attendance: Record<string, StoredPresence>;
}

export const meetingsIn = (store: Store) => store.collection<StoredMeeting>("clubMeetings");

export const meetingId = (clubId: string, day: string) => `${clubId}:${day}`;
