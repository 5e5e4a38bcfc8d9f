/*
 * Builds one set of recent figures for each class of the current year that the user can reach.
 * Records of the whole school are first grouped by pupil or by class, and each class then only
 * looks up its own groups. Work, exercises and notes are found through the pupils, attendance and
 * grades through the class id. The periods come from `months`, so all classes are measured over
 * the same days.
 */
import { groupBy } from "../../../src/core/lists/groupBy";
import { warsawDayOf } from "../../../src/core/time/dates";
import type { GradeRange } from "../../../src/journal/grades/gradeRange";
import { isIndependent, storedExercisesIn } from "../../adventure/practice/exercises";
import type { Call } from "../../http/call";
import { reachOf } from "../../rights";
import type { StoredClass, User } from "../../store/users";
import {
  type AttendanceFigures,
  attendanceFigures,
  averageRangeOf,
  gradeFigures,
  isWithin,
  type Period,
  percentage,
} from "../figures";
import { countActions, countPeople, pupilWork, workWithin } from "../schoolWork";
import type { SchoolMonths } from "./schoolMonths";

/** The recent figures of a class of the current year. */
export interface ClassYear {
  entry: StoredClass;
  pupils: User[];
  /** Grades of the last 60 days. */
  results: { count: number; average: number | null; averageRange?: GradeRange };
  /**
   * Covers exercises completed since the start of `monthBefore`: the share that `isIndependent`
   * accepts.
   */
  independentPct: number | null;
  week: {
    actions: number;
    /**
     * Counts people, not actions: a pupil with ten actions adds one here.
     */
    active: number;
    /**
     * The number of pupils whose account is at least a week old. Newer ones could not be active all
     * week.
     */
    settled: number;
    attendance: AttendanceFigures;
  };
  /**
   * `actions` is undefined if a comparison would be misleading, for example because of days off.
   */
  weekBefore: { actions?: number; attendance: AttendanceFigures };
  /** The number of notes in the last 30 days. */
  warnings: number;
  praise: number;
}

export function classYears(call: Call, months: SchoolMonths): ClassYear[] {
  const { store, school, user } = call;
  const { classesThisYear, pupilsOf } = reachOf(store, user);
  // Unfinished exercises have no completion time, so that check must come before the conversion to
  // a day. The start of `monthBefore` is the lower limit, which takes in both months.
  const exercises = storedExercisesIn(call)
    .list(school.id)
    .filter(
      ({ data }) => data.completedAt && warsawDayOf(data.completedAt) >= months.monthBefore.from,
    );
  // Group everything once, since a large school has many classes.
  const workOf = groupBy(
    months.log.filter(({ category }) => pupilWork.includes(category)),
    ({ userId }) => userId,
  );
  const exercisesOf = groupBy(exercises, ({ ownerId }) => ownerId);
  const notesOf = groupBy(months.notes, ({ studentId }) => studentId);
  const attendanceOf = groupBy(months.attendance, ({ classId }) => classId);
  // Grades are not filtered by day here or below, so the 60 days promised in `ClassYear` rest on
  // what `months.grades` holds.
  const gradesOf = groupBy(months.grades, ({ classId }) => classId);

  return classesThisYear.map((entry) => {
    const own = pupilsOf(entry.id);
    // A pupil without any work has no group, hence the empty list. A pupil listed in two classes
    // brings the same work to both.
    const work = own.flatMap(({ id }) => workOf.get(id) ?? []);
    const attendance = attendanceOf.get(entry.id) ?? [];
    // `months.notes` may reach further back than a month, so the notes are cut to it here, before
    // warnings and praise are counted.
    const notes = own
      .flatMap(({ id }) => notesOf.get(id) ?? [])
      .filter(({ data }) => isWithin(data.day, months.month));
    const grades = gradesOf.get(entry.id) ?? [];
    const practised = own.flatMap(({ id }) => exercisesOf.get(id) ?? []);
    const workIn = (period: Period) => workWithin(work, period);
    const attendanceIn = (period: Period) =>
      attendanceFigures(attendance.filter(({ data }) => isWithin(data.day, period)));
    // Actions are counted over `workWeek` but active pupils over `week`, so the two can cover
    // different days. Without a `workWeekBefore` the earlier count stays undefined instead of
    // turning into 0. For `settled`, if the week starts on 2026-12-05, an account created on 12-04
    // counts and one from 12-05 does not.
    return {
      entry,
      pupils: own,
      results: { ...gradeFigures(grades, school), averageRange: averageRangeOf(grades, school) },
      independentPct: percentage(
        practised.filter(({ data }) => isIndependent(data)).length,
        practised.length,
      ),
      week: {
        actions: countActions(workIn(months.workWeek)),
        active: countPeople(workIn(months.week)),
        settled: own.filter(({ createdAt }) => warsawDayOf(createdAt) < months.week.from).length,
        attendance: attendanceIn(months.week),
      },
      weekBefore: {
        actions: months.workWeekBefore && countActions(workIn(months.workWeekBefore)),
        attendance: attendanceIn(months.weekBefore),
      },
      warnings: notes.filter(({ data }) => data.type === "Uwaga").length,
      praise: notes.filter(({ data }) => data.type === "Pochwała").length,
    };
  });
}
