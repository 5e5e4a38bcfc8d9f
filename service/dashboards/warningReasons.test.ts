import { describe, expect, it } from "vitest";
import { addDays } from "../../src/core/time/dates";
import type { GradeValue } from "../../src/journal/grades/gradeValues";
import type { AttendanceStatus } from "../../src/journal/records/recordOptions";
import type { StoredRecord } from "../store/records";
import type { School } from "../store/users";
import { openSchool } from "../testing/openSchool";
import { warningReasons } from "./warningReasons";

const today = "2026-12-10";
const school = { settings: { year: "2026/2027" } } as School;

const grades = (...values: GradeValue[]) =>
  values.map((value, index) => ({
    id: `${index}`,
    createdAt: "",
    data: {
      subject: "Historia",
      value,
      category: "Bieżąca",
      weight: 1,
      day: addDays("2026-10-01", index),
    },
  })) as StoredRecord<"grades">[];
const lessons = (subject: string, count: number, status: AttendanceStatus) =>
  Array.from({ length: count }, () => ({
    data: { lessonId: subject, status },
  })) as StoredRecord<"attendance">[];
const remarks = (...daysAgo: number[]) =>
  daysAgo.map((days) => ({
    data: { type: "Uwaga", day: addDays(today, -days) },
  })) as StoredRecord<"notes">[];

const find = ({
  grades = [],
  attendance = [],
  notes = [],
}: Partial<Parameters<typeof warningReasons>[0]>) =>
  warningReasons({ grades, attendance, notes }, (id) => id, school, today);

describe("the warnings about a pupil include", () => {
  it.each([
    [
      "a subject that the pupil may fail",
      { grades: grades("1", "2", "2", "1") },
      ["AVERAGE_FAIL 1.5"],
    ],
    ["nothing for an average at the limit", { grades: grades("1", "2", "2", "2") }, []],
    [
      "nothing if grades with a plus raise the average enough",
      { grades: grades("1", "3+", "3+") },
      [],
    ],
    ["a low average that falls", { grades: grades("3", "3", "2", "1") }, ["AVERAGE_FALLING 2.25"]],
    ["nothing for a low average that rises", { grades: grades("1", "2", "3", "3") }, []],
    ["nothing with too few grades for a trend", { grades: grades("3", "2", "2") }, []],
    [
      "a subject of which more than half is missed, excused or not",
      {
        attendance: [
          ...lessons("Fizyka", 3, "Usprawiedliwiony"),
          ...lessons("Fizyka", 2, "Obecny"),
          ...lessons("Chemia", 2, "Nieobecny"),
          ...lessons("Chemia", 2, "Spóźniony"),
        ],
      },
      ["ABSENCE_SUBJECT 60"],
    ],
    [
      "many unexcused absences",
      { attendance: [...lessons("Fizyka", 3, "Nieobecny"), ...lessons("Chemia", 7, "Obecny")] },
      ["UNEXCUSED_OVERALL 30"],
    ],
    ["nothing after only a few lessons", { attendance: lessons("Fizyka", 3, "Nieobecny") }, []],
    ["three remarks in thirty days", { notes: remarks(0, 5, 29) }, ["NEGATIVE_NOTES 3 in 30"]],
    ["nothing for three remarks over more days", { notes: remarks(0, 5, 30) }, []],
    ["six remarks in a year", { notes: remarks(0, 5, 31, 40, 50, 60) }, ["NEGATIVE_NOTES 6"]],
  ])("%s", (_why, records, expected) => {
    const reasons = find(records).map((reason) =>
      reason.code === "NEGATIVE_NOTES"
        ? `${reason.code} ${reason.count}${reason.windowDays ? ` in ${reason.windowDays}` : ""}`
        : `${reason.code} ${reason.value}`,
    );
    expect(reasons).toEqual(expected);
  });
});

it("shows warnings only to teaching staff, and only for classes that they may see", async () => {
  const { as } = openSchool();
  // This teacher works only with 7b.
  const [director, physicsTeacher, parent] = await Promise.all(
    ["director", "igor.magnesik", "parent"].map(as),
  );
  const whole = (await director?.get("/at-risk"))?.body;
  expect(whole.classes).toHaveLength(3);
  const one = whole.classes.find(({ className }: { className: string }) => className === "7b");
  expect((await director?.get(`/at-risk?classId=${one.classId}`))?.body.classes).toEqual([one]);
  expect((await parent?.get("/at-risk"))?.status).toBe(403);
  expect((await physicsTeacher?.get("/at-risk"))?.body.classes).toEqual([one]);
  const other = whole.classes.find(({ className }: { className: string }) => className === "4a");
  expect((await physicsTeacher?.get(`/at-risk?classId=${other.classId}`))?.status).toBe(403);
});
