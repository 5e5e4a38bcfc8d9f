/*
 * Joins the three lists of trip templates into the one list that loadTemplates.ts imports for this
 * category.
 */
import { templatesOf } from "../templatesOf";
import { participants } from "./participants";
import { planning } from "./planning";
import { records } from "./records";

/**
 * The loader finds this by the folder name, the file name and the export name "templates", so all
 * three must stay as they are. The spread order puts planning first, then participants, then
 * records.
 */
export const templates = templatesOf("wycieczki", [...planning, ...participants, ...records]);
