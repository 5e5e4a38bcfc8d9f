/*
 * Builds a parent's view of one child's last seven days and sets it beside the seven days before.
 * It works on records that the caller has already loaded: each figure comes from filtering the
 * same lists by a period, so both weeks are counted alike. The summary comes last, because its
 * sentences are worded from the finished figures.
 */
import { addDays } from "../../../src/core/time/dates";
import type { ParentWeek } from "../../../src/dashboards/parent/parentDashboard";
import type { Call } from "../../http/call";
import {
  attendanceFigures,
  gradeFigures,
  type Period,
  periodBefore,
  periodEndingOn,
} from "../figures";
import { finishedWithin, learningFigures } from "../learningFigures";
import { type ChildRecords, within } from "./childRecords";
import { subjectsOf } from "./subjectsOf";
import { type OpenTasks, weekSummary } from "./weekSummary";

const DAYS = 7;

export function weekOf(call: Call, records: ChildRecords, openTasks: OpenTasks): ParentWeek {
  const { finishedWork, grades, attendance, today } = records;
  const week = periodEndingOn(today, DAYS);
  const before = periodBefore(week, DAYS);
  // Serves this week, the week before and each single day, so all of them follow the same counting
  // rules.
  const learningIn = (period: Period) => learningFigures(finishedWithin(finishedWork, period));
  const newGrades = within(grades, week);
  const { count, average } = gradeFigures(newGrades, call.school);
  const { minutes, exercises, missions } = learningIn(before);
  const { rate, attended, total } = attendanceFigures(within(attendance, week));
  const weekWithoutSummary: Omit<ParentWeek, "summary"> = {
    ...week,
    prevFrom: before.from,
    prevTo: before.to,
    stats: {
      ...learningIn(week),
      grades: newGrades.length,
      // Show the average only if all new grades count in it: an average of two beside "4 new
      // grades" would look wrong.
      average: count === newGrades.length ? average : null,
    },
    previous: { minutes, exercises, missions, grades: within(grades, before).length },
    attendance: { percent: rate, attended, counted: total },
    subjects: subjectsOf(call, records),
    daily: Array.from({ length: DAYS }, (_, days) => {
      // `days` runs from 0 to 6, so the list starts at `week.from` and keeps an entry for a day on
      // which nothing was finished.
      const day = addDays(week.from, days);
      return { day, minutes: learningIn({ from: day, to: day }).minutes };
    }),
  };
  return {
    ...weekWithoutSummary,
    summary: weekSummary(call, records.child, weekWithoutSummary, openTasks),
  };
}
