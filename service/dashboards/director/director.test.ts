import { expect, it } from "vitest";
import { addDays, warsawDayOf } from "../../../src/core/time/dates";
import type { StoredRecord } from "../../store/records";
import type { School } from "../../store/users";
import { openSchool } from "../../testing/openSchool";
import { periodBefore, periodEndingOn } from "../figures";
import { classesNeedingAttention } from "./classesNeedingAttention";
import type { ClassYear } from "./classYears";
import { schoolActivity } from "./schoolActivity";
import { schoolAttendance } from "./schoolAttendance";
import { schoolPeriods, workWeeks } from "./schoolMonths";

const attendance = (rate: number | null) => ({
  total: 100,
  attended: 0,
  rate,
  absent: 4,
  unexcused: 0,
  late: 0,
});
const well: ClassYear = {
  entry: { id: "5a", schoolId: "", name: "5a", grade: 5, teacherId: "", year: "" },
  pupils: Array.from({ length: 20 }, () => ({}) as ClassYear["pupils"][number]),
  results: { count: 9, average: 3 },
  independentPct: 50,
  week: { actions: 9, active: 7, settled: 20, attendance: attendance(90) },
  weekBefore: { actions: 9, attendance: attendance(94.9) },
  warnings: 2,
  praise: 0,
};

it.each<[string, Partial<ClassYear>, string[]]>([
  ["at every limit", {}, []],
  [
    "below the attendance limit",
    { week: { ...well.week, attendance: attendance(89.9) } },
    ["ATTENDANCE medium"],
  ],
  [
    "after a fall in attendance",
    { weekBefore: { ...well.week, attendance: attendance(95) } },
    ["ATTENDANCE medium"],
  ],
  ["without lessons", { week: { ...well.week, attendance: attendance(null) } }, []],
  ["with few active pupils", { week: { ...well.week, active: 6 } }, ["ENGAGEMENT medium"]],
  ["with new accounts", { week: { ...well.week, active: 0, settled: 0 } }, []],
  [
    "with weak grades and many remarks, the worst first",
    { results: { count: 9, average: 2.9, averageRange: { lower: 2.9, higher: 2.9 } }, warnings: 9 },
    ["BEHAVIOUR high", "RESULTS medium"],
  ],
  [
    "with an average that grades with a plus would raise",
    { results: { count: 9, average: 2.9, averageRange: { lower: 2.9, higher: 3 } } },
    [],
  ],
])("finds the problems of a class %s", (_how, changes, expected) => {
  const found = classesNeedingAttention([{ ...well, ...changes }], 5);
  expect(found.map(({ area, severity }) => `${area} ${severity}`)).toEqual(expected);
});

it("counts new records at once, and is open only to school leaders", async () => {
  const { as } = openSchool();
  const [director, teacher] = await Promise.all([as("director"), as("teacher")]);
  const read = async () => (await director.get("/dashboard/director")).body;
  const before = await read();
  const data = { title: "Popychanie na schodach", category: "OTHER_RISK", content: "Przy sali 8." };
  expect((await teacher.post("/records/safety", { data })).status).toBe(200);
  const ticket = { title: "Nie działa projektor", category: "Problem", content: "Sala 12." };
  expect((await teacher.post("/records/tickets", { data: ticket })).status).toBe(200);
  const after = await read();
  expect(after.safety.open).toBe(before.safety.open + 1);
  expect(after.activity.month, "without the safety report").toBe(before.activity.month + 1);
  expect((await teacher.get("/dashboard/director")).status).toBe(403);
});

it.each([
  ["two full weeks", "2026-12-09", { week: 7, weekChangePct: 0 }],
  ["no change with a day off", "2026-11-17", { week: 6, weekChangePct: null }],
  ["the first day of a new school", "2026-11-01", { week: 1, weekChangePct: null }],
])("compares the school's activity with the week before: %s", (_how, today, expected) => {
  const school = { settings: {} } as School;
  const log = Array.from({ length: 60 }, (_, days) => ({
    userId: "",
    category: "grades",
    day: addDays("2026-11-01", days),
    // Independence Day
    actions: days === 10 ? 0 : 1,
  }));
  const periods = { ...schoolPeriods(today, school), ...workWeeks(log, today, school) };
  expect(schoolActivity({ ...periods, log }, 1)).toMatchObject(expected);
});

it("counts the same as the lists and the overview of exercises", async () => {
  const { as } = openSchool();
  const director = await as("director");
  const read = async (path: string) => (await director.get(path)).body;
  const { report, ranges } = await read("/dashboard/director");
  const submissions = (await read("/records/submissions")).items.filter(
    ({ createdAt }: { createdAt: string }) => warsawDayOf(createdAt) >= ranges.month.from,
  );
  expect(report.created.submissions.month).toBe(submissions.length);
  const exercises = (await read("/practice/overview")).classes.reduce(
    (sum: number, { completed }: { completed: number }) => sum + completed,
    0,
  );
  expect(report.practice.month).toBe(exercises);
});

it.each<[string, number, number | null]>([
  ["of the same length", 22, 10],
  ["with a day off", 17, null],
])("compares absences only with a week of the same length: one %s", (_how, lessons, expected) => {
  const of = (day: string, count: number, absent: number) =>
    Array.from({ length: count }, (_, index) => ({
      data: { day, status: index < absent ? "Nieobecny" : "Obecny" },
    })) as StoredRecord<"attendance">[];
  const week = periodEndingOn("2026-12-11", 7);
  const month = periodEndingOn("2026-12-11", 30);
  const months = {
    week,
    weekBefore: periodBefore(week, 7),
    month,
    monthBefore: periodBefore(month, 30),
    attendance: [...of("2026-12-09", lessons, 11), ...of("2026-12-02", 20, 10)],
  };
  expect(schoolAttendance(months).absenceChangePct).toBe(expected);
});

it("creates a PDF report for every role", async () => {
  const { as } = openSchool();
  for (const account of ["director", "teacher", "parent", "student", "it_admin"]) {
    const { status, headers } = await (await as(account)).get("/export/report.pdf");
    expect([account, status, headers.get("Content-Type")]).toEqual([
      account,
      200,
      "application/pdf",
    ]);
  }
});
