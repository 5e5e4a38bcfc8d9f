/*
 * Joins the four groups of parent templates into one list and registers it under the key
 * "rodzice".
 */
import { templatesOf } from "../templatesOf";
import { absences } from "./absences";
import { authorisations } from "./authorisations";
import { consents } from "./consents";
import { information } from "./information";

/**
 * The spreads keep the order of the groups and of the records within them, and build a new array,
 * so the readonly source lists stay unchanged. A new group has to be spread here to be part of
 * this collection.
 */
export const templates = templatesOf("rodzice", [
  ...consents,
  ...authorisations,
  ...absences,
  ...information,
]);
