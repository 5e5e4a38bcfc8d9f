/*
 * Spreads the five record lists into one array, minutes first and reports last, and passes it to
 * templatesOf.
 */
import { templatesOf } from "../templatesOf";
import { exams } from "./exams";
import { meetings } from "./meetings";
import { minutes } from "./minutes";
import { reports } from "./reports";
import { resolutions } from "./resolutions";

export const templates = templatesOf("rada-pedagogiczna", [
  ...minutes,
  ...resolutions,
  ...meetings,
  ...exams,
  ...reports,
]);
