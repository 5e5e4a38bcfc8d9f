import { warsawDayOf } from "../../../src/core/time/dates";
import type { GradeRange } from "../../../src/journal/grades/gradeRange";
import { isIndependent, practiceIn } from "../../adventure/practice/exercises";
import type { Call } from "../../http/call";
import { reachOf } from "../../rights";
import type { StoredClass, User } from "../../store/users";
import {
  type AttendanceFigures,
  attendanceFigures,
  gradeFigures,
  isWithin,
  type Period,
  share,
  standingOf,
} from "../figures";
import { countActions, countPeople, pupilWork, workWithin } from "../schoolWork";
import type { SchoolMonths } from "./schoolMonths";

/** How a class of this year does. */
export interface ClassYear {
  entry: StoredClass;
  pupils: User[];
  /** Of the last 60 days. */
  results: { count: number; average: number | null; standing?: GradeRange };
  independentPct: number | null;
  week: {
    actions: number;
    active: number;
    /** Pupils who could be active all week: a new account has not been idle. */
    settled: number;
    attendance: AttendanceFigures;
  };
  /** Without what its pupils did where days off would make it a false comparison. */
  weekBefore: { actions?: number; attendance: AttendanceFigures };
  /** Of the last 30 days. */
  warnings: number;
  praise: number;
}

export function classYears(call: Call, months: SchoolMonths): ClassYear[] {
  const { store, school, user } = call;
  const { classesThisYear, pupilsOf } = reachOf(store, user);
  const exercises = practiceIn(call)
    .list(school.id)
    .filter(
      ({ data }) => data.completedAt && warsawDayOf(data.completedAt) >= months.monthBefore.from,
    );

  return classesThisYear.map((entry) => {
    const own = pupilsOf(entry.id);
    const ids = new Set(own.map(({ id }) => id));
    const work = months.log.filter(
      ({ userId, category }) => ids.has(userId) && pupilWork.includes(category),
    );
    const attendance = months.attendance.filter(({ classId }) => classId === entry.id);
    const notes = months.notes.filter(
      ({ studentId, data }) => ids.has(studentId) && isWithin(data.day, months.month),
    );
    const grades = months.grades.filter(({ classId }) => classId === entry.id);
    const practised = exercises.filter(({ ownerId }) => ids.has(ownerId));
    const workIn = (period: Period) => workWithin(work, period);
    const attendanceIn = (period: Period) =>
      attendanceFigures(attendance.filter(({ data }) => isWithin(data.day, period)));
    return {
      entry,
      pupils: own,
      results: { ...gradeFigures(grades, school), standing: standingOf(grades, school) },
      independentPct: share(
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
