/*
 * Calculates how many pupils were active and how well they did, by week and by class. The activity
 * log, exercises and assignments are each read once for the pupils of all taught classes, and the
 * figures then filter these shared lists. The weekly progress covers all classes, while today's
 * activity and the class cards cover only the shown ones. Each list must reach back as far as the
 * longest figure that uses it.
 */
import { addDays, warsawDayOf, weekStart } from "../../../src/core/time/dates";
import type {
  ClassActivity,
  TeacherClass,
  TeacherDashboardData,
} from "../../../src/dashboards/teacher/teacherDashboard";
import {
  type Exercise,
  isIndependent,
  storedExercisesIn,
} from "../../adventure/practice/exercises";
import type { Call } from "../../http/call";
import { activityWithin, countPeople, pupilWorkCategories } from "../activityFigures";
import { isWithin, type Period, periodEndingOn, wholePercentage } from "../figures";
import { readAssignments } from "../schoolOverview";
import { pulseOf } from "./pulseOf";
import { pupilsToday } from "./pupilsToday";
import type { TaughtClass } from "./taughtClasses";

/**
 * Includes the current week, which may not be over yet.
 */
const WEEKS = 4;
/** The `pulse` of a class is based on its exercises of this many days. */
const PULSE_DAYS = 60;

interface Classes {
  /** All classes that the teacher teaches. */
  all: readonly TaughtClass[];
  /** The chosen class, or all of them. */
  shown: readonly TaughtClass[];
  today: string;
}

/** How much the pupils do, and how well. */
export function classFigures(
  call: Call,
  { all, shown, today }: Classes,
): Pick<TeacherDashboardData, "progress" | "classes"> &
  Pick<TeacherDashboardData["kpis"], "activeToday"> {
  const { store, school } = call;
  const monday = weekStart(today);
  const weeks = Array.from({ length: WEEKS }, (_, index) => {
    // With four weeks, index 0 gives 7 * -3, the Monday 21 days before this one, and index 3 gives
    // 0, this week's Monday.
    const start = addDays(monday, 7 * (index + 1 - WEEKS));
    return { start, end: addDays(start, 6) };
  });
  // `weeks` has four entries, so the default only assures the type checker that `first` exists.
  const [first = { start: today }] = weeks;
  // A set, because a pupil may belong to more than one of the classes.
  const taught = new Set(all.flatMap(({ pupils }) => [...pupils]));
  // The log starts at least 21 days back, so it also covers the last seven days used further down.
  const log = store.activity
    .sinceBy(school.id, first.start, taught)
    .filter(({ category }) => pupilWorkCategories.includes(category));
  // The result is divided by the number of pupils, so it must count people and not log entries.
  const activeIn = (pupils: ReadonlySet<string>, period: Period) =>
    countPeople(activityWithin(log, period).filter(({ userId }) => pupils.has(userId)));

  // These days must also cover the weekly figures, whose first Monday can be 27 days ago. With
  // `PULSE_DAYS` under 28, the first week could lose exercises.
  const exercises = practisedSince(call, periodEndingOn(today, PULSE_DAYS).from, taught);
  // Assignments that are not due yet don't count as missing.
  const assignments = readAssignments(call, { from: first.start, to: today }, today);

  const progressOf = (entry: TaughtClass) => {
    const { id, name, pupils } = entry;
    const own = exercises.filter(({ ownerId }) => pupils.has(ownerId));
    const periods = weeks.map(({ start, end }) => ({ from: start, to: end }));
    return {
      id,
      name,
      // All exercises are in mathematics.
      math: periods.map((week) => {
        const done = own.filter(({ day }) => isWithin(day, week));
        return wholePercentage(done.filter(({ data }) => isIndependent(data)).length, done.length);
      }),
      submissions: periods.map((week) => {
        const due = assignments.filter(
          ({ classId, data }) => classId === id && isWithin(data.due, week),
        );
        // Sums over all tasks before dividing, so a task for more pupils weighs more: 20 of 20 and
        // 0 of 5 give 20 of 25, which is 80%, not the 50% that averaging the two would give.
        const sum = (key: "submitted" | "total") =>
          due.reduce((total, { progress }) => total + progress[key], 0);
        return wholePercentage(sum("submitted"), sum("total"));
      }),
      activity: periods.map((week) => wholePercentage(activeIn(pupils, week), pupils.size)),
    };
  };

  // Seven days up to today, not the calendar week, so the figure doesn't drop each Monday.
  const lastDays = periodEndingOn(today, 7);
  // Adding up class sizes would count a pupil of two shown classes twice.
  const everyone = new Set(shown.flatMap(({ pupils }) => [...pupils]));
  return {
    activeToday: {
      ...pupilsToday(call, everyone, today),
      students: everyone.size,
      week: activeIn(everyone, lastDays),
    },
    progress: { weeks, classes: all.map(progressOf) },
    classes: shown.map((entry): TeacherClass => {
      const { id, name, homeroom, pupils } = entry;
      const activeWeek = activeIn(pupils, lastDays);
      const pulse = pulseOf(pupils, exercises);
      const activityPct = wholePercentage(activeWeek, pupils.size);
      return {
        id,
        name,
        students: pupils.size,
        homeroom,
        activeWeek,
        activityPct,
        status: activityStatus(activityPct),
        pulse: { ...pulse, focus: call.translate(pulse.focus) },
      };
    }),
  };
}

interface DatedExercise extends Exercise {
  /** The day on which the exercise was finished. */
  day: string;
}

/**
 * Unfinished exercises must go first, since the day is taken from `completedAt`. That day is the
 * one in Warsaw: work finished at 23:30 UTC belongs to the next day. Days are compared as text,
 * which works because they begin with the year, and `since` itself is included.
 */
const practisedSince = (call: Call, since: string, pupils: ReadonlySet<string>): DatedExercise[] =>
  storedExercisesIn(call)
    .list(call.school.id)
    .filter(({ ownerId, data }) => pupils.has(ownerId) && data.completedAt)
    .map((exercise) => ({ ...exercise, day: warsawDayOf(exercise.data.completedAt) }))
    .filter(({ day }) => day >= since);

function activityStatus(percent: number | null): ClassActivity {
  // Null has to be caught first: it fails both comparisons below and would end up as "POTENTIAL".
  if (percent === null) return "EMPTY";
  // The limits belong to the higher level: 80 is "GREAT", 79 and 60 are "GOOD", 59 is "POTENTIAL".
  return percent >= 80 ? "GREAT" : percent >= 60 ? "GOOD" : "POTENTIAL";
}
