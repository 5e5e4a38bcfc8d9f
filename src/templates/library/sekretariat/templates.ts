/*
 * Joins the three groups of office templates into one list and registers it under the key
 * "sekretariat".
 */
import { templatesOf } from "../templatesOf";
import { certificates } from "./certificates";
import { letters } from "./letters";
import { recordsAndThanks } from "./recordsAndThanks";

/**
 * The result keeps the order written here: six certificate records, then four letters, then five
 * records and thanks, fifteen in all. Moving a spread moves its whole group.
 */
export const templates = templatesOf("sekretariat", [
  ...certificates,
  ...letters,
  ...recordsAndThanks,
]);
