import { groupBy } from "../../../src/core/lists/groupBy";
import { warsawDayOf } from "../../../src/core/time/dates";
import type { GradeRange } from "../../../src/journal/grades/gradeRange";
import { isIndependent, storedExercisesIn } from "../../adventure/practice/exercises";
import type { Call } from "../../http/call";
import { visibleTo } from "../../rights";
import type { StoredClass, User } from "../../store/users";
import { activityWithin, countActions, countPeople, pupilWorkCategories } from "../activityFigures";
import {
  type AttendanceFigures,
  attendanceFigures,
  averageRangeOf,
  gradeFigures,
  isWithin,
  type Period,
  percentage,
} from "../figures";
import type { RecentSchoolData } from "./recentSchoolData";

/** The recent figures of a class of the current year. */
export interface ClassOverview {
  schoolClass: StoredClass;
  pupils: User[];
  /** Grades of the last 60 days. */
  results: { count: number; average: number | null; averageRange?: GradeRange };
  /** The percentage of exercises solved without mistakes or hints, in the last 60 days. */
  independentPct: number | null;
  week: {
    actions: number;
    /** The number of pupils who did something. */
    active: number;
    /** The number of pupils who had an account during the whole week. */
    pupilsAllWeek: number;
    attendance: AttendanceFigures;
  };
  /**
   * `actions` is undefined if a comparison would be misleading, for example because of days off.
   */
  weekBefore: { actions?: number; attendance: AttendanceFigures };
  /** The numbers of negative and positive notes in the last 30 days. */
  warnings: number;
  praise: number;
}

export function classOverviews(call: Call, recent: RecentSchoolData): ClassOverview[] {
  const { store, school, user } = call;
  const { classesThisYear, pupilsOf } = visibleTo(store, user);
  const exercises = storedExercisesIn(call)
    .list(school.id)
    .filter(
      ({ data }) => data.completedAt && warsawDayOf(data.completedAt) >= recent.monthBefore.from,
    );
  // Group everything once, since a large school has many classes.
  const workOf = groupBy(
    recent.log.filter(({ category }) => pupilWorkCategories.includes(category)),
    ({ userId }) => userId,
  );
  const exercisesOf = groupBy(exercises, ({ ownerId }) => ownerId);
  const notesOf = groupBy(recent.notes, ({ studentId }) => studentId);
  const attendanceOf = groupBy(recent.attendance, ({ classId }) => classId);
  const gradesOf = groupBy(recent.grades, ({ classId }) => classId);

  return classesThisYear.map((schoolClass) => {
    const pupils = pupilsOf(schoolClass.id);
    const work = pupils.flatMap(({ id }) => workOf.get(id) ?? []);
    const attendance = attendanceOf.get(schoolClass.id) ?? [];
    const notes = pupils
      .flatMap(({ id }) => notesOf.get(id) ?? [])
      .filter(({ data }) => isWithin(data.day, recent.month));
    const grades = gradesOf.get(schoolClass.id) ?? [];
    const practised = pupils.flatMap(({ id }) => exercisesOf.get(id) ?? []);
    const workIn = (period: Period) => activityWithin(work, period);
    const attendanceIn = (period: Period) =>
      attendanceFigures(attendance.filter(({ data }) => isWithin(data.day, period)));
    return {
      schoolClass,
      pupils,
      results: { ...gradeFigures(grades, school), averageRange: averageRangeOf(grades, school) },
      independentPct: percentage(
        practised.filter(({ data }) => isIndependent(data)).length,
        practised.length,
      ),
      week: {
        actions: countActions(workIn(recent.activityWeek)),
        active: countPeople(workIn(recent.week)),
        pupilsAllWeek: pupils.filter(({ createdAt }) => warsawDayOf(createdAt) < recent.week.from)
          .length,
        attendance: attendanceIn(recent.week),
      },
      weekBefore: {
        actions: recent.activityWeekBefore && countActions(workIn(recent.activityWeekBefore)),
        attendance: attendanceIn(recent.weekBefore),
      },
      warnings: notes.filter(({ data }) => data.type === "Uwaga").length,
      praise: notes.filter(({ data }) => data.type === "Pochwała").length,
    };
  });
}
