import { expect, it } from "vitest";
import type { AttendanceStatus } from "../records/recordOptions";
import type { AttendanceEntry, Lesson, Substitution } from "../records/recordRules";
import type { SchoolRecord } from "../records/schoolRecord";
import {
  attendanceRows,
  currentLessons,
  lessonChoices,
  likelyLesson,
  rowWithStatus,
  withDraft,
  withSavedVersions,
} from "./attendanceRows";

const record = { studentId: "", ownerId: "", status: "ACTIVE", version: 1, createdAt: "" };

function lesson(
  id: string,
  classId: string,
  day: string,
  start: string,
  teacherId = "",
  end = "",
): SchoolRecord<Lesson> {
  const texts = { title: `Lekcja ${id}`, subject: "Matematyka", room: "", notes: "" } as const;
  const data = { ...texts, day, start, end, teacherId, completed: false };
  return { ...record, id, classId, data };
}

function entry(
  studentId: string,
  lessonId: string,
  version: number,
  change: Partial<AttendanceEntry> = {},
): SchoolRecord<AttendanceEntry> {
  const data = { lessonId, day: "2026-11-02", status: "Obecny", minutes: 0, note: "" } as const;
  return { ...record, id: "", classId: "5a", studentId, version, data: { ...data, ...change } };
}

function substitution(
  lessonId: string,
  teacherId: string,
  cancelled = false,
): SchoolRecord<Substitution> {
  const data = { lessonId, teacherId, cancelled, room: "", reason: "Choroba" };
  return { ...record, id: "", classId: "", data };
}

it("lists the lesson's class with its saved attendance, and pupils without an entry as present", () => {
  const pupils = [
    { id: "ola", name: "Ola", classIds: ["5a"] },
    { id: "jan", name: "Jan", classIds: ["6b"] },
    { id: "ewa", name: "Ewa", classIds: ["6b", "5a"] },
    { id: "adam", name: "Adam", classIds: ["5a"] },
  ];
  const entries = [
    entry("ola", "earlier", 9, { status: "Nieobecny" }),
    entry("ola", "math", 3, { status: "Spóźniony", minutes: 12 }),
    entry("ewa", "math", 2, { status: "Zwolniony" }),
    entry("ewa", "math", 7, { status: "Obecny" }),
    entry("jan", "math", 4),
  ];
  expect(attendanceRows(lesson("math", "5a", "2026-11-02", "08:00"), pupils, entries)).toEqual([
    { studentId: "ola", status: "Spóźniony", minutes: 12, version: 3 },
    { studentId: "ewa", status: "Zwolniony", minutes: 0, version: 2 },
    { studentId: "adam", status: "Obecny", minutes: 0, version: null },
  ]);
});

it("keeps unsaved rows for the class's current pupils only", () => {
  const row = (studentId: string, status: AttendanceStatus) =>
    ({ studentId, status, minutes: 0, version: null }) as const;
  const current = [row("ola", "Obecny"), row("nowa", "Obecny")];
  const draft = [row("ola", "Nieobecny"), row("odeszła", "Nieobecny")];
  expect(withDraft(current, draft)).toEqual([row("ola", "Nieobecny"), row("nowa", "Obecny")]);
});

it("uses the versions that the teacher's own save created, but not a colleague's newer version", () => {
  const row = (studentId: string, status: AttendanceStatus, version: number | null) => ({
    studentId,
    status,
    minutes: 0,
    version,
  });
  const sent = [row("ola", "Nieobecny", null), row("ewa", "Nieobecny", 1), row("jan", "Obecny", 4)];
  const stored = [row("ola", "Nieobecny", 1), row("ewa", "Zwolniony", 3)];
  const changed = [row("ola", "Obecny", null), row("ewa", "Obecny", 1), row("jan", "Obecny", 4)];
  expect(withSavedVersions(changed, sent, stored).map(({ version }) => version)).toEqual([1, 1, 4]);
});

it("keeps the minutes only while a pupil is late", () => {
  const late = { studentId: "ola", status: "Spóźniony", minutes: 12, version: 3 } as const;
  const absent = rowWithStatus(late, "Nieobecny");
  expect(rowWithStatus(late, "Spóźniony")).toEqual(late);
  expect(absent).toEqual({ ...late, status: "Nieobecny", minutes: 0 });
  expect(rowWithStatus(absent, "Spóźniony").minutes).toBe(0);
});

it.each([
  ["the current lesson, even if its attendance is taken", "marta", "2026-11-02 09:10", "second"],
  [
    "the next lesson if none is running and all earlier ones have attendance",
    "marta",
    "2026-11-02 09:45",
    "third",
  ],
  ["the lesson that begins this minute", "marta", "2026-11-02 12:35", "third"],
  ["the last lesson without attendance if none is running", "marta", "2026-11-02 13:20", "third"],
  ["a colleague's lesson that the teacher takes over", "ola", "2026-11-02 10:50", "jan"],
  ["today's first lesson before the first bell", "marta", "2026-11-02 07:40", "first"],
  ["the last lesson after a day with all attendance taken", "ewa", "2026-11-02 16:00", "late"],
  ["the last lesson before today if there are none today", "marta", "2026-11-03 07:40", "fourth"],
  ["the first lesson to come if there has been none yet", "marta", "2026-10-01 07:40", "before"],
  ["today's first lesson for a head who teaches none", "head", "2026-11-02 09:10", "first"],
  ["the last lesson for a head on a day without lessons", "head", "2026-11-01 09:10", "before"],
])("opens %s", (_why, userId, now, expected) => {
  const lessons = [
    lesson("jan", "6b", "2026-11-02", "10:45", "jan", "11:30"),
    lesson("fourth", "5a", "2026-11-02", "14:00", "marta", "14:45"),
    lesson("third", "5a", "2026-11-02", "12:35", "marta", "13:20"),
    lesson("cancelled", "5a", "2026-11-02", "09:45", "marta", "10:30"),
    lesson("first", "5a", "2026-11-02", "08:00", "marta", "08:45"),
    lesson("second", "6b", "2026-11-02", "08:55", "marta", "09:40"),
    lesson("before", "6b", "2026-10-30", "08:55", "marta", "09:40"),
    lesson("late", "6b", "2026-11-02", "15:00", "ewa", "15:45"),
  ];
  const entries = ["first", "second", "late"].map((id) => entry("ola", id, 1));
  const changes = [substitution("cancelled", "marta", true), substitution("jan", "ola")];
  expect(likelyLesson({ lessons, entries, changes }, userId, now)?.id).toBe(expected);
});

it("knows all lessons that a teacher has now, also of two classes together", () => {
  const lessons = [
    lesson("earlier", "5a", "2026-11-02", "08:00", "marta", "08:45"),
    lesson("choir", "5a", "2026-11-02", "10:55", "marta", "11:40"),
    lesson("choir too", "7b", "2026-11-02", "10:55", "marta", "11:40"),
    lesson("jan's", "6b", "2026-11-02", "10:55", "jan", "11:40"),
  ];
  const now = currentLessons({ lessons, entries: [], changes: [] }, "marta", "2026-11-02 11:00");
  expect(now.map(({ id }) => id)).toEqual(["choir", "choir too"]);
});

it("offers the newest lesson first", () => {
  const lessons = [
    lesson("early", "5a", "2026-11-02", "08:00"),
    lesson("late", "6b", "2026-11-02", "11:40"),
    lesson("newest", "5a", "2026-11-03", "08:00"),
  ];
  const classes = [{ id: "5a", name: "5a", grade: 5, teacherId: "" }];
  expect(lessonChoices(lessons, classes)).toEqual([
    { value: "newest", label: "2026-11-03 · 08:00 · 5a · Lekcja newest", untranslated: true },
    { value: "late", label: "2026-11-02 · 11:40 ·  · Lekcja late", untranslated: true },
    { value: "early", label: "2026-11-02 · 08:00 · 5a · Lekcja early", untranslated: true },
  ]);
});
