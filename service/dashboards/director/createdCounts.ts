/*
 * Counts what the school produced in the current month and in the comparable one before it.
 * Figures come from two sources: stored records, counted by the Warsaw day of a timestamp, and the
 * activity log, counted by category. Both go through `inBothMonths`, so every pair of numbers uses
 * the same two periods.
 */
import { warsawDayOf } from "../../../src/core/time/dates";
import type {
  DirectorDashboardData,
  MonthAndBefore,
} from "../../../src/dashboards/director/directorDashboard";
import { isTermGradeCategory } from "../../../src/journal/grades/gradeValues";
import { storedExercisesIn } from "../../adventure/practice/exercises";
import { startedMissionsIn } from "../../adventure/startedWork";
import type { Call } from "../../http/call";
import { attemptsIn } from "../../teaching/exams/examStore";
import { activityWithin, countActions } from "../activityFigures";
import { isWithin, type Period } from "../figures";
import type { RecentSchoolData } from "./recentSchoolData";

/**
 * How much was created in the last 30 days, and in the 30 days before. `projects` counts all
 * projects, whatever their age.
 */
export function createdCounts(
  call: Call,
  recent: RecentSchoolData,
): DirectorDashboardData["report"] {
  const { store, school } = call;
  // If the month before is not comparable, `prevMonth` is undefined and `count` does not run for
  // it. An undefined value thus means "no comparison", while 0 means that nothing was created.
  const inBothMonths = (count: (period: Period) => number): MonthAndBefore => ({
    month: count(recent.month),
    prevMonth: recent.comparableMonthBefore && count(recent.comparableMonthBefore),
  });
  // Work that is not completed has an empty timestamp, which is dropped before the conversion. The
  // days are worked out once and then used for both periods.
  const countTimestamps = (timestamps: readonly string[]) => {
    const days = timestamps.filter(Boolean).map((time) => warsawDayOf(time));
    return inBothMonths((period) => days.filter((day) => isWithin(day, period)).length);
  };
  // Without a `group` the entries of all users count, as for messages. Quizzes count only if
  // `groupOf` places the user among the students.
  const countLogged = (category: string, group?: "students") =>
    inBothMonths((period) =>
      countActions(
        activityWithin(recent.log, period).filter(
          (entry) =>
            entry.category === category && (!group || recent.groupOf(entry.userId) === group),
        ),
      ),
    );
  // Uses the day on which a record was created, so a later edit does not move it to another month.
  const countRecords = (kind: "materials" | "assignments" | "submissions") =>
    countTimestamps(store.records.list(school.id, kind).map(({ createdAt }) => createdAt));

  // Missions and practice are dated by completion, exams by the creation of the attempt. Grades
  // leave out term grades and have no figure for the month before.
  return {
    created: {
      materials: countRecords("materials"),
      assignments: countRecords("assignments"),
      grades: {
        month: recent.grades.filter(
          ({ data }) => isWithin(data.day, recent.month) && !isTermGradeCategory(data.category),
        ).length,
      },
      missions: countTimestamps(
        startedMissionsIn(store)
          .list(school.id)
          .map(({ data }) => data.completedAt),
      ),
      quizzes: countLogged("quiz", "students"),
      exams: countTimestamps(
        attemptsIn(store)
          .list(school.id)
          .map(({ createdAt }) => createdAt),
      ),
      submissions: countRecords("submissions"),
      messages: countLogged("message"),
    },
    practice: countTimestamps(
      storedExercisesIn(call)
        .list(school.id)
        .map(({ data }) => data.completedAt),
    ),
    aiRequests: countLogged("ai"),
    projects: store.records.list(school.id, "projects").length,
  };
}
