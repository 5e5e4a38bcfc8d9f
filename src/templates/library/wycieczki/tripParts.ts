import type { TemplateAudience } from "../../templateCategories";
import { templateField } from "../templateFields";

export const tripAudience: readonly TemplateAudience[] = ["TEACHER", "HOMEROOM", "LEADERSHIP"];

export const tripLeader = templateField("kierownik", "Kierownik wycieczki");

/** The trip in a few words of the user's own, which may end in a date. */
export const tripAndDates = templateField("cel", "Wycieczka (cel i termin)");
