/*
 * Holds the audience lists and the notice sentence that reports.ts and support.ts share, so an
 * edit here changes records in both.
 */
import type { TemplateAudience } from "../../templateCategories";

export const supportTeamAudience: readonly TemplateAudience[] = [
  "SPECIALIST",
  "HOMEROOM",
  "TEACHER",
  "LEADERSHIP",
];

export const specialistAudience: readonly TemplateAudience[] = ["SPECIALIST", "LEADERSHIP"];

export const protectionNotice =
  "Dokument zawiera prawnie chronione informacje o uczniu. Udostępniać tylko osobom upoważnionym.";
