/*
 * Shares the readers and the closing signature line that the rules, procedures and schedules have
 * in common.
 */
import type { TemplateAudience } from "../../templateCategories";
import { markup } from "../markup";

/**
 * Other documents spread this list and append readers, so its order carries over to their
 * audience.
 */
export const organisationAudience: readonly TemplateAudience[] = [
  "LEADERSHIP",
  "SECRETARY",
  "TEACHER",
];

/**
 * Goes into a body through ${}, so it is part of the text before any {{key}} is filled.
 */
export const directorApprovalSignature = markup`
  ::podpis Zatwierdził — dyrektor szkoły
`;
