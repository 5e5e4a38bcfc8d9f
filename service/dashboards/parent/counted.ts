/*
 * Puts a number before the Polish noun form that `plural` picks for it and passes both as one
 * string to `call.say`; the helpers supply the forms.
 */
import { plural } from "../../../src/core/text/plural";
import type { Call } from "../../http/call";

/** Returns a text such as "3 oceny" in the reader's language. */
export const counted = (call: Call, count: number, one: string, few: string, many: string) =>
  call.say(`${count} ${plural(count, one, few, many)}`);

export const countedGrades = (call: Call, count: number) =>
  counted(call, count, "ocena", "oceny", "ocen");
export const countedExercises = (call: Call, count: number) =>
  counted(call, count, "ćwiczenie", "ćwiczenia", "ćwiczeń");
/**
 * A count of 1 gives "1 misja" before `call.say`.
 */
export const countedMissions = (call: Call, count: number) =>
  counted(call, count, "misja", "misje", "misji");
export const countedLessons = (call: Call, count: number) =>
  counted(call, count, "lekcja", "lekcje", "lekcji");
