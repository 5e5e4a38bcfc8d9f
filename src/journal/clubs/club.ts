import { hasSameValues } from "../../core/forms/hasSameValues";
import { type Role, teachingStaffRoles } from "../../core/school/roles";
import type { ClubInput } from "./clubRules";

/** The roles that can lead a club. */
export const clubLeaderRoles: readonly Role[] = [...teachingStaffRoles, "INSTRUCTOR"];

/** The labels for the states of clubs and of enrolments. */
export const clubStateLabels = {
  ACTIVE: "Zajęcia aktywne",
  CANCELLED: "Odwołane",
  ARCHIVED: "Archiwum",
  REQUESTED: "Czeka na potwierdzenie opiekuna",
  ENROLLED: "Zapisany",
  WAITLIST: "Lista rezerwowa",
} as const;

export type ClubState = "ACTIVE" | "CANCELLED" | "ARCHIVED";
export type EnrollmentState = "REQUESTED" | "ENROLLED" | "WAITLIST";

export const clubAttendanceLabels = {
  PRESENT: "Obecny",
  ABSENT: "Nieobecny",
  LATE: "Spóźniony",
  EXCUSED: "Usprawiedliwiony",
} as const;

export type ClubAttendance = keyof typeof clubAttendanceLabels;

export const clubTransitionLabels = {
  CLOSE_ENROLLMENT: "Zamknij zapisy",
  OPEN_ENROLLMENT: "Otwórz zapisy",
  CANCEL: "Odwołaj całe zajęcia",
  REACTIVATE: "Wznów zajęcia",
  ARCHIVE: "Zarchiwizuj",
} as const;

export type ClubTransition = keyof typeof clubTransitionLabels;

/** Monday is 1. */
export const weekdayNames: Record<number, string> = {
  1: "Poniedziałek",
  2: "Wtorek",
  3: "Środa",
  4: "Czwartek",
  5: "Piątek",
  6: "Sobota",
  7: "Niedziela",
};

export const clubScopes = {
  current: "Aktualne zajęcia",
  past: "Zakończone zajęcia",
  all: "Wszystkie dostępne",
} as const;

export type ClubScope = keyof typeof clubScopes;

/** Some responses name the enrolment's ID `id`, others `enrollmentId`. */
export interface EnrollmentKey {
  id?: string;
  enrollmentId?: string;
  version: number;
}

interface Enrollment extends EnrollmentKey {
  status: EnrollmentState;
  /** The place on the waiting list; undefined if the pupil is not on it. */
  position?: number;
}

/** The pupil who is signed in, or a parent's child. */
export interface ClubOwnPupil {
  studentId: string;
  name: string;
  enrollment?: Enrollment;
  /** Whether the pupil's class or level may take part. */
  eligible: boolean;
  canEnroll: boolean;
  canCancel: boolean;
}

/** A club meets once a week, from `dateFrom` to `dateTo`. */
export interface Club
  extends Pick<
    ClubInput,
    | "title"
    | "kind"
    | "description"
    | "weekday"
    | "start"
    | "end"
    | "room"
    | "dateFrom"
    | "dateTo"
    | "capacity"
  > {
  id: string;
  status: ClubState;
  teacher: { id: string; name: string };
  /** The day of the next meeting; empty if there is none. */
  next: string;
  /** The number of free places. */
  free: number;
  waitlist: number;
  my: ClubOwnPupil[];
}

export interface ClubList {
  items: Club[];
  viewer: { canCreate: boolean };
}

export interface FullClub extends Club, Pick<ClubInput, "grades" | "enrollmentOpen"> {
  /** Why the club was cancelled. */
  statusReason: string;
  enrolled: number;
  fee: { amount: number | null; note: string };
  classes: { id: string; name: string }[];
  canManage: boolean;
  /** Whether `dateTo` has passed. */
  ended: boolean;
  version: number;
}

export interface ClubParticipant extends Enrollment {
  name: string;
  classNames: string[];
  attendance: { present: number; late: number; absent: number };
}

/** One meeting of a club. */
export interface ClubOccurrence {
  day: string;
  cancelled: boolean;
  reason: string;
}

interface PupilAttendance {
  studentId: string;
  name: string;
  /** How many minutes late the pupil was. */
  minutes: number;
  note: string;
}

export interface ClubDetails {
  club: FullClub;
  occurrences: ClubOccurrence[];
  today: string;
  /** Only for the club's managers. */
  participants?: ClubParticipant[];
  /** Only for families: the attendance of a parent's children, or of the pupil who is signed in. */
  attendance?: (PupilAttendance & { day: string; status: ClubAttendance })[];
}

/** A pupil whom the club's leader can still add. */
export interface ClubCandidate {
  id: string;
  name: string;
  classes: string;
}

export interface ClubSheetEntry extends PupilAttendance {
  /** Empty until somebody has entered one. */
  status?: ClubAttendance | "" | null;
  version: number;
}

export interface ClubAttendanceSheet {
  canEdit: boolean;
  entries: ClubSheetEntry[];
}

/** Whether this listed club is the new one that a form has sent. */
export const isSentClub = (sent: object, club: Club): boolean =>
  hasSameValues(sent, club, [
    "title",
    "kind",
    "weekday",
    "start",
    "end",
    "room",
    "dateFrom",
    "dateTo",
  ]);

/** The name under which a club's unsent form is stored. */
export const clubDraftKey = (club?: FullClub) => `club ${club?.id ?? "new"}`;

/** Whether the saved club already has the changes that a form has sent. */
export function hasClubChanges({ requestId: _, ...sent }: { requestId?: string }, club: FullClub) {
  const { teacher, classes, fee } = club;
  return hasSameValues(sent, {
    ...club,
    teacherId: teacher.id,
    classIds: classes.map(({ id }) => id),
    feeAmount: fee.amount,
    feeNote: fee.note,
  });
}
