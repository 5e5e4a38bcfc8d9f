/*
 * Adds up the learning figures of finished work week by week, so the weekly minutes and the total
 * agree. Work outside the given weeks is left out, and overlapping weeks would count it twice.
 */
import type { WorkTime } from "../../../src/dashboards/development/developmentReport";
import type { FinishedWork } from "../../adventure/startedWork";
import type { Period } from "../figures";
import { EXERCISE_MINUTES, finishedWithin, learningFigures } from "../learningFigures";

export function workTimeOf(work: FinishedWork, weeks: readonly Period[]): WorkTime {
  const weeklyFigures = weeks.map((week) => learningFigures(finishedWithin(work, week)));
  const sum = (key: "minutes" | "exercises") =>
    weeklyFigures.reduce((total, week) => total + week[key], 0);
  const [estimatedMinutes, exercises] = [sum("minutes"), sum("exercises")];
  // `missionMinutes` is what remains after EXERCISE_MINUTES for each exercise, so it depends on
  // `learningFigures` using the same constant.
  return {
    estimatedMinutes,
    missionMinutes: estimatedMinutes - exercises * EXERCISE_MINUTES,
    exercises,
    perExerciseMinutes: EXERCISE_MINUTES,
    weekly: weeklyFigures.map(({ minutes }) => minutes),
  };
}
