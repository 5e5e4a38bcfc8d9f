import type { Choice } from "../../core/forms/Options";
import type { Pupil, SchoolClass } from "../../core/school/bootstrap";
import type { AttendanceStatus } from "../records/recordOptions";
import type { AttendanceEntry, Lesson, Substitution } from "../records/recordRules";
import type { SchoolRecord } from "../records/schoolRecord";

/** All lessons that the user may read, with their saved attendance. */
export interface AttendanceRegister {
  lessons: readonly SchoolRecord<Lesson>[];
  entries: readonly SchoolRecord<AttendanceEntry>[];
  /** Cancelled lessons, and those with another teacher or room. */
  changes: readonly SchoolRecord<Substitution>[];
}

/** One pupil's row, in the form that the bulk request sends. */
export interface AttendanceBulkItem {
  studentId: string;
  status: AttendanceStatus;
  /** Minutes late; 0 for every other status. */
  minutes: number;
  /** The version of the saved entry that the row was built from; null if there was none. */
  version: number | null;
}

/**
 * The class list of a lesson with its saved attendance. A pupil without an entry counts as present.
 */
export function attendanceRows(
  lesson: SchoolRecord<Lesson>,
  pupils: readonly Pupil[],
  entries: readonly SchoolRecord<AttendanceEntry>[],
): AttendanceBulkItem[] {
  const ofLesson = entries.filter((entry) => entry.data.lessonId === lesson.id);
  return pupils
    .filter((pupil) => pupil.classIds.includes(lesson.classId))
    .map(({ id: studentId }) => {
      const entry = ofLesson.find((candidate) => candidate.studentId === studentId);
      if (!entry) return { studentId, status: "Obecny", minutes: 0, version: null };
      const { status, minutes = 0 } = entry.data;
      return { studentId, status, minutes, version: entry.version };
    });
}

/** The class's current pupils, with the unsaved rows of those who were in the draft. */
export const withDraft = (
  stored: readonly AttendanceBulkItem[],
  draft: readonly AttendanceBulkItem[],
): AttendanceBulkItem[] =>
  stored.map((row) => draft.find(({ studentId }) => studentId === row.studentId) ?? row);

export function rowWithStatus(
  row: AttendanceBulkItem,
  status: AttendanceStatus,
): AttendanceBulkItem {
  return { ...row, status, minutes: status === "Spóźniony" ? row.minutes : 0 };
}

/**
 * An earlier save, `sent`, may have created versions that the page has not loaded. Returns the rows
 * with these versions. If someone else has changed an entry since, its row keeps the old version,
 * and the server rejects it.
 */
export function withSavedVersions(
  rows: readonly AttendanceBulkItem[],
  sent: readonly AttendanceBulkItem[],
  stored: readonly AttendanceBulkItem[],
): AttendanceBulkItem[] {
  return rows.map((row) => {
    const isOfPupil = ({ studentId }: AttendanceBulkItem) => studentId === row.studentId;
    const sentRow = sent.find(isOfPupil);
    const storedRow = stored.find(isOfPupil);
    const isOwnSave =
      sentRow && storedRow?.status === sentRow.status && storedRow.minutes === sentRow.minutes;
    return isOwnSave ? { ...row, version: storedRow.version } : row;
  });
}

/** The lessons that take place, in the order of their times, and those that the user teaches. */
function plannedLessons({ lessons, changes }: AttendanceRegister, userId: string) {
  const changeOf = new Map(changes.map(({ data }) => [data.lessonId, data]));
  const planned = lessons
    .filter(({ id }) => !changeOf.get(id)?.cancelled)
    .toSorted((a, b) => beginning(a).localeCompare(beginning(b)));
  const own = planned.filter(({ id, data }) => (changeOf.get(id) ?? data).teacherId === userId);
  return { planned, own };
}

/** The user's own lessons that are running now: several if they teach classes together. */
export const currentLessons = (register: AttendanceRegister, userId: string, now: string) =>
  plannedLessons(register, userId).own.filter(
    (lesson) => beginning(lesson) <= now && now < `${lesson.data.day} ${lesson.data.end}`,
  );

/**
 * The lesson whose attendance the teacher most likely wants to take. Of today's own lessons: the
 * current one, else the last one without attendance, else the next one. If there is none, the last
 * own lesson that has begun, on any day, else the first one to come. If the user teaches no
 * lesson, today's first one, else the last one that has begun.
 */
export function likelyLesson(
  register: AttendanceRegister,
  userId: string,
  now: string,
): SchoolRecord<Lesson> | undefined {
  const { planned, own } = plannedLessons(register, userId);
  const lastBegun = (of: typeof planned) => of.findLast((lesson) => beginning(lesson) <= now);
  const [day = "", time = ""] = now.split(" ");
  const today = own.filter(({ data }) => data.day === day);
  const begun = today.filter(({ data }) => data.start <= time);
  const taken = new Set(register.entries.map(({ data }) => data.lessonId));
  return (
    currentLessons(register, userId, now).at(-1) ??
    begun.findLast(({ id }) => !taken.has(id)) ??
    today.find(({ data }) => time < data.start) ??
    lastBegun(own) ??
    own[0] ??
    planned.find(({ data }) => data.day === day) ??
    lastBegun(planned) ??
    register.lessons[0]
  );
}

/** Time, class and title. */
export function lessonName(
  { classId, data }: SchoolRecord<Lesson>,
  classes: readonly SchoolClass[],
): string {
  const className = classes.find(({ id }) => id === classId)?.name ?? "";
  return `${data.start} · ${className} · ${data.title}`;
}

/** All lessons with their days, newest first. */
export function lessonChoices(
  lessons: readonly SchoolRecord<Lesson>[],
  classes: readonly SchoolClass[],
): Choice[] {
  return lessons
    .toSorted((a, b) => beginning(b).localeCompare(beginning(a)))
    .map((lesson) => ({
      value: lesson.id,
      label: `${lesson.data.day} · ${lessonName(lesson, classes)}`,
      untranslated: true,
    }));
}

const beginning = ({ data }: SchoolRecord<Lesson>) => `${data.day} ${data.start}`;
