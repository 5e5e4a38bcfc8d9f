/*
 * Joins the two record lists under one category, with support records before reports.
 */
import { templatesOf } from "../templatesOf";
import { reports } from "./reports";
import { support } from "./support";

export const templates = templatesOf("specjalisci", [...support, ...reports]);
