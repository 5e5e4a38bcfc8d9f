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

describe("a pupil needs help", () => {
  it.each([
    ["who may fail a subject", { grades: grades("1", "2", "2", "1") }, ["AVERAGE_FAIL 1.5"]],
    ["not at the limit itself", { grades: grades("1", "2", "2", "2") }, []],
    ["not with good grades that carry a sign", { grades: grades("1", "3+", "3+") }, []],
    ["whose low average falls", { grades: grades("3", "3", "2", "1") }, ["AVERAGE_FALLING 2.25"]],
    ["not while it rises", { grades: grades("1", "2", "3", "3") }, []],
    ["not before a fall can be told", { grades: grades("3", "2", "2") }, []],
    [
      "who misses more than half of a subject, excused or not",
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
      "who stays away",
      { attendance: [...lessons("Fizyka", 3, "Nieobecny"), ...lessons("Chemia", 7, "Obecny")] },
      ["UNEXCUSED_OVERALL 30"],
    ],
    ["not after a few lessons", { attendance: lessons("Fizyka", 3, "Nieobecny") }, []],
    ["with three remarks in thirty days", { notes: remarks(0, 5, 29) }, ["NEGATIVE_NOTES 3 in 30"]],
    ["not when they are spread out", { notes: remarks(0, 5, 30) }, []],
    ["with six in a year", { notes: remarks(0, 5, 31, 40, 50, 60) }, ["NEGATIVE_NOTES 6"]],
  ])("%s", (_why, year, expected) => {
    const reasons = find(year).map((reason) =>
      reason.code === "NEGATIVE_NOTES"
        ? `${reason.code} ${reason.count}${reason.windowDays ? ` in ${reason.windowDays}` : ""}`
        : `${reason.code} ${reason.value}`,
    );
    expect(reasons).toEqual(expected);
  });
});

it("warns teachers of their own classes, and tells nobody else", async () => {
  const { as } = openSchool();
  const [director, music, parent] = await Promise.all(
    ["director", "joanna.wierszyk", "parent"].map(as),
  );
  const whole = (await director?.get("/at-risk"))?.body;
  expect(whole.classes).toHaveLength(3);
  const one = whole.classes.find(({ className }: { className: string }) => className === "7b");
  expect((await director?.get(`/at-risk?classId=${one.classId}`))?.body.classes).toEqual([one]);
  expect((await parent?.get("/at-risk"))?.status).toBe(403);
  expect((await music?.get("/at-risk?classId=unknown"))?.status).toBe(403);
});
