import type { TemplateAudience } from "../../templateCategories";
import { templateField } from "../templateFields";

export const tripAudience: readonly TemplateAudience[] = ["TEACHER", "HOMEROOM", "LEADERSHIP"];

export const tripLeader = templateField("kierownik", "Kierownik wycieczki");

/** Describes the trip in the user's own words, which may end with a date. */
export const tripAndDates = templateField("cel", "Wycieczka (cel i termin)");
