/*
 * Checks each class against fixed limits for attendance, engagement, results and behaviour, and
 * returns an entry for each problem found. Every check returns a list of no or one entry, so a
 * class can appear up to four times or not at all. The entries carry the raw figures in `values`
 * and no text.
 */
import type { ClassAttentionEntry } from "../../../src/dashboards/director/directorDashboard";
import { ATTENDANCE_LIMIT } from "../figures";
import type { ClassOverview } from "./classOverviews";
import { rateChange } from "./schoolAttendance";

/** The dashboard explains these limits below the table of classes, so keep both the same. */
const limits = {
  attendance: { rate: ATTENDANCE_LIMIT, fall: 5 },
  engagement: 0.35,
  results: 3,
  warnings: 3,
};

/** Returns the classes with problems and their kind, the most severe first. */
export function classesNeedingAttention(
  classes: readonly ClassOverview[],
  schoolDays: number,
): ClassAttentionEntry[] {
  // The sort is stable: entries of equal severity keep the order of the classes and, within a
  // class, the order of the checks.
  return classes
    .flatMap((one) => [
      ...attendanceProblems(one),
      // During a school break, low activity is not a problem.
      ...(schoolDays >= 3 ? engagementProblems(one) : []),
      ...resultProblems(one),
      ...behaviourProblems(one),
    ])
    .sort((one, other) => Number(other.severity === "high") - Number(one.severity === "high"));
}

const about = ({ schoolClass }: ClassOverview, isHigh: boolean) => ({
  classId: schoolClass.id,
  className: schoolClass.name,
  severity: isHigh ? ("high" as const) : ("medium" as const),
});

function attendanceProblems(one: ClassOverview): ClassAttentionEntry[] {
  const { rate, absent } = one.week.attendance;
  // No rate means that there is nothing to judge, for example in a week without lessons.
  if (rate === null) return [];
  const change = rateChange(one.week.attendance, one.weekBefore.attendance);
  // Turns the change round, so that a drop is positive: from 95 to 90 the change is -5 and the
  // fall 5, which reaches the limit. An unknown change counts as no fall.
  const fall = -(change ?? 0);
  if (rate >= limits.attendance.rate && fall < limits.attendance.fall) return [];
  // If ATTENDANCE_LIMIT is 90, a rate below 85 is high, and so is a fall of 10 points or more.
  const isHigh = rate < limits.attendance.rate - 5 || fall >= 2 * limits.attendance.fall;
  const values = { rate, change, absences: absent };
  return [{ ...about(one, isHigh), area: "ATTENDANCE", values }];
}

function engagementProblems(one: ClassOverview): ClassAttentionEntry[] {
  const { week, weekBefore } = one;
  const students = week.pupilsAllWeek;
  // Without pupils the division would have no meaning, so that case ends first. Of 20 pupils, 7
  // active ones give 0.35 and pass, while 6 give 0.3 and are reported.
  if (!students || week.active / students >= limits.engagement) return [];
  const values = {
    active: week.active,
    students,
    actions: week.actions,
    prevActions: weekBefore.actions,
  };
  return [{ ...about(one, week.active === 0), area: "ENGAGEMENT", values }];
}

function resultProblems(one: ClassOverview): ClassAttentionEntry[] {
  const { average: avg, count: grades, averageRange } = one.results;
  // The upper end of the range decides, so an average of 2.9 passes if its range reaches 3.
  // Severity is high only below 2.5.
  if (avg === null || !averageRange || averageRange.higher >= limits.results) return [];
  const values = { avg, grades, independentPct: one.independentPct };
  return [{ ...about(one, averageRange.higher < limits.results - 0.5), area: "RESULTS", values }];
}

function behaviourProblems(one: ClassOverview): ClassAttentionEntry[] {
  const { warnings, praise } = one;
  if (warnings < limits.warnings) return [];
  // Three warnings are a medium problem, nine a high one. Praise is reported but does not offset
  // them.
  const isHigh = warnings >= 3 * limits.warnings;
  return [{ ...about(one, isHigh), area: "BEHAVIOUR", values: { warnings, praise } }];
}
