/*
 * Gathers praise, information and remarks into one list for the "uwagi" category.
 */
import { templatesOf } from "../templatesOf";
import { information } from "./information";
import { praise } from "./praise";
import { remarks } from "./remarks";

/**
 * The spread order puts praise first and remarks last, and keeps the order within each array. The
 * category name given here is separate from the group of each record, which may be "pochwaly",
 * "informacje" or "uwagi".
 */
export const templates = templatesOf("uwagi", [...praise, ...information, ...remarks]);
