/*
 * Tests the director's dashboard on two levels. Pure functions get hand-made figures placed at or
 * just beyond a limit, and requests to a test school check access, agreement with other screens
 * and the PDF export. Fixed dates are passed to the pure functions, so their results do not depend
 * on the day of the run.
 */
import { expect, it } from "vitest";
import { addDays, warsawDayOf } from "../../../src/core/time/dates";
import type { StoredRecord } from "../../store/records";
import type { School } from "../../store/users";
import { openSchool } from "../../testing/openSchool";
import { periodBefore, periodEndingOn } from "../figures";
import { classesNeedingAttention } from "./classesNeedingAttention";
import type { ClassOverview } from "./classOverviews";
import { activityWeeks, schoolPeriods } from "./recentSchoolData";
import { schoolActivity } from "./schoolActivity";
import { schoolAttendance } from "./schoolAttendance";

/**
 * The attendance check reads only `rate` and `absent`, so the other fields need not match the
 * rate.
 */
const attendance = (rate: number | null) => ({
  total: 100,
  attended: 0,
  rate,
  absent: 4,
  unexcused: 0,
  late: 0,
});
/**
 * Every figure stops just short of a problem: a fall of 4.9 points against a limit of 5, 7 of 20
 * pupils active, which is exactly 0.35, and 2 warnings where 3 are needed. The results have no
 * `averageRange`, which ends that check early.
 */
const classAtLimits: ClassOverview = {
  schoolClass: { id: "5a", schoolId: "", name: "5a", grade: 5, teacherId: "", year: "" },
  pupils: Array.from({ length: 20 }, () => ({}) as ClassOverview["pupils"][number]),
  results: { count: 9, average: 3 },
  independentPct: 50,
  week: { actions: 9, active: 7, pupilsAllWeek: 20, attendance: attendance(90) },
  weekBefore: { actions: 9, attendance: attendance(94.9) },
  warnings: 2,
  praise: 0,
};

// The changes replace whole top-level fields, so a row that alters one figure of `week` has to
// spread the rest back in. In the row with two problems, 9 warnings are three times the limit and
// therefore high, while 2.9 stays above 2.5 and is medium. Behaviour thus comes first, although it
// is checked last.
it.each<[string, Partial<ClassOverview>, string[]]>([
  ["no problem if all figures are at their limits", {}, []],
  [
    "attendance below the limit",
    { week: { ...classAtLimits.week, attendance: attendance(89.9) } },
    ["ATTENDANCE medium"],
  ],
  [
    "a fall in attendance",
    { weekBefore: { ...classAtLimits.week, attendance: attendance(95) } },
    ["ATTENDANCE medium"],
  ],
  [
    "no problem without lessons",
    { week: { ...classAtLimits.week, attendance: attendance(null) } },
    [],
  ],
  ["few active pupils", { week: { ...classAtLimits.week, active: 6 } }, ["ENGAGEMENT medium"]],
  [
    "no problem with new accounts",
    { week: { ...classAtLimits.week, active: 0, pupilsAllWeek: 0 } },
    [],
  ],
  [
    "weak grades and many remarks, the worst first",
    { results: { count: 9, average: 2.9, averageRange: { lower: 2.9, higher: 2.9 } }, warnings: 9 },
    ["BEHAVIOUR high", "RESULTS medium"],
  ],
  [
    "no problem if grades with a plus would raise the average",
    { results: { count: 9, average: 2.9, averageRange: { lower: 2.9, higher: 3 } } },
    [],
  ],
])("finds %s", (_what, changes, expected) => {
  // Five school days are enough for the engagement check, which needs at least three.
  const found = classesNeedingAttention([{ ...classAtLimits, ...changes }], 5);
  expect(found.map(({ area, severity }) => `${area} ${severity}`)).toEqual(expected);
});

it("counts new records at once, and shows the dashboard only to school leaders", async () => {
  const { as } = openSchool();
  const [director, teacher] = await Promise.all([as("director"), as("teacher")]);
  const read = async () => (await director.get("/dashboard/director")).body;
  // The test school may already hold records, so the test compares two readings instead of
  // expecting fixed totals. Only the two posts lie between them.
  const before = await read();
  const data = { title: "Popychanie na schodach", category: "OTHER_RISK", content: "Przy sali 8." };
  expect((await teacher.post("/records/safety", { data })).status).toBe(200);
  const ticket = { title: "Nie działa projektor", category: "Problem", content: "Sala 12." };
  expect((await teacher.post("/records/tickets", { data: ticket })).status).toBe(200);
  const after = await read();
  expect(after.safety.open).toBe(before.safety.open + 1);
  // Two records were posted, but activity may rise by one only: the ticket counts and the safety
  // report does not.
  expect(after.activity.month, "without the safety report").toBe(before.activity.month + 1);
  // The same teacher who could create both records is refused the dashboard.
  expect((await teacher.get("/dashboard/director")).status).toBe(403);
});

// On 2026-12-09 both weeks have seven days with one action each, so the change is 0. The week
// ending on 2026-11-17 contains 11-11, which leaves six actions and no comparison. On 2026-11-01
// the log has only its first day.
it.each([
  ["two full weeks", "2026-12-09", { week: 7, weekChangePct: 0 }],
  ["no change with a day off", "2026-11-17", { week: 6, weekChangePct: null }],
  ["the first day of a new school", "2026-11-01", { week: 1, weekChangePct: null }],
])("compares the school's activity with the week before: %s", (_how, today, expected) => {
  const school = { settings: {} } as School;
  // The log runs from 2026-11-01 to 2026-12-30, past each tested day, so actions after `today`
  // must not be counted. Index 10 is 2026-11-11.
  const log = Array.from({ length: 60 }, (_, days) => ({
    userId: "",
    category: "grades",
    day: addDays("2026-11-01", days),
    // Independence Day
    actions: days === 10 ? 0 : 1,
  }));
  const periods = { ...schoolPeriods(today, school), ...activityWeeks(log, today, school) };
  expect(schoolActivity({ ...periods, log }, 1)).toMatchObject(expected);
});

it("shows the head the same numbers of submissions and exercises as other screens", async () => {
  const { as } = openSchool();
  const director = await as("director");
  const read = async (path: string) => (await director.get(path)).body;
  const { report, ranges } = await read("/dashboard/director");
  // Rebuilds the month from the start that the dashboard itself reports, so both sides use the
  // same first day.
  const submissions = (await read("/records/submissions")).items.filter(
    ({ createdAt }: { createdAt: string }) => warsawDayOf(createdAt) >= ranges.month.from,
  );
  expect(report.created.submissions.month).toBe(submissions.length);
  // The practice overview gives completed exercises by class, so they are added up to compare with
  // the figure for the whole school.
  const exercises = (await read("/practice/overview")).classes.reduce(
    (sum: number, { completed }: { completed: number }) => sum + completed,
    0,
  );
  expect(report.practice.month).toBe(exercises);
});

// Absences rise from 10 to 11 in both rows. With 22 lesson records against 20 the result is 10
// percent; with 17 against 20 the weeks are too different and the result is null.
it.each<[string, number, number | null]>([
  ["compares absences with a week of similar length", 22, 10],
  ["does not compare absences if one of the weeks had a day off", 17, null],
])("%s", (_title, lessons, expected) => {
  // The first `absent` records are marked as absences and the rest as present. The cast is needed
  // because only the day and the status are filled in.
  const of = (day: string, count: number, absent: number) =>
    Array.from({ length: count }, (_, index) => ({
      data: { day, status: index < absent ? "Nieobecny" : "Obecny" },
    })) as StoredRecord<"attendance">[];
  const week = periodEndingOn("2026-12-11", 7);
  const month = periodEndingOn("2026-12-11", 30);
  // The week ending on 2026-12-11 holds the records of 12-09, and the seven days before it hold
  // those of 12-02.
  const recent = {
    week,
    weekBefore: periodBefore(week, 7),
    month,
    monthBefore: periodBefore(month, 30),
    attendance: [...of("2026-12-09", lessons, 11), ...of("2026-12-02", 20, 10)],
  };
  expect(schoolAttendance(recent).absenceChangePct).toBe(expected);
});

it("creates a PDF report for leaders, staff and families", async () => {
  const { as } = openSchool();
  for (const account of ["director", "teacher", "parent", "student", "it_admin"]) {
    const { status, headers } = await (await as(account)).get("/export/report.pdf");
    // The account is part of the compared list, so a failure shows whose report went wrong.
    expect([account, status, headers.get("Content-Type")]).toEqual([
      account,
      200,
      "application/pdf",
    ]);
  }
});
