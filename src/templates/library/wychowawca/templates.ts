/*
 * Joins the four groups of form tutor templates into one list and passes it to templatesOf under
 * the name "wychowawca".
 */
import { templatesOf } from "../templatesOf";
import { duringYear } from "./duringYear";
import { letters } from "./letters";
import { meetings } from "./meetings";
import { yearStart } from "./yearStart";

/**
 * Spreading keeps the order inside each group, so the 6 letters come first, then 5 records for the
 * start of the year, 3 for meetings and 4 for later in the year, 18 in all.
 */
export const templates = templatesOf("wychowawca", [
  ...letters,
  ...yearStart,
  ...meetings,
  ...duringYear,
]);
