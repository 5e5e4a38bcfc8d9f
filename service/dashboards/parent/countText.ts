/*
 * Joins a count with the Polish noun form that fits it and has the whole text translated; the
 * small helpers each fix the three forms of one noun.
 */
import { plural } from "../../../src/core/text/plural";
import type { Call } from "../../http/call";

/** Returns a text such as "3 oceny" in the reader's language. */
export const countText = (call: Call, count: number, one: string, few: string, many: string) =>
  call.translate(`${count} ${plural(count, one, few, many)}`);

export const gradeCountText = (call: Call, count: number) =>
  countText(call, count, "ocena", "oceny", "ocen");
/**
 * A count of 5 gives "5 ćwiczeń" before translation.
 */
export const exerciseCountText = (call: Call, count: number) =>
  countText(call, count, "ćwiczenie", "ćwiczenia", "ćwiczeń");
export const missionCountText = (call: Call, count: number) =>
  countText(call, count, "misja", "misje", "misji");
export const lessonCountText = (call: Call, count: number) =>
  countText(call, count, "lekcja", "lekcje", "lekcji");
