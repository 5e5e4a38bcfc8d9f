/*
 * Joins the four lists of records into one "wnioski" collection, passing exemptions first and
 * school life last.
 */
import { templatesOf } from "../templatesOf";
import { exemptions } from "./exemptions";
import { grades } from "./grades";
import { schoolLife } from "./schoolLife";
import { waysOfLearning } from "./waysOfLearning";

export const templates = templatesOf("wnioski", [
  ...exemptions,
  ...waysOfLearning,
  ...grades,
  ...schoolLife,
]);
