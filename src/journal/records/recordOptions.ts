import { ownEntry } from "../../core/text/ownEntry";

/** The allowed values of record fields, in the order of the forms. */

export const attendanceStatuses = [
  "Obecny",
  "Nieobecny",
  "Spóźniony",
  "Usprawiedliwiony",
  "Zwolniony",
] as const;
export type AttendanceStatus = (typeof attendanceStatuses)[number];

/** An excused absence is still an absence. */
export const absentStatuses: readonly string[] = [
  "Nieobecny",
  "Usprawiedliwiony",
] satisfies AttendanceStatus[];

export const difficultyLevels = ["Łatwy", "Standard", "Zaawansowany"] as const;
export type DifficultyLevel = (typeof difficultyLevels)[number];

export const materialTypes = [
  "Scenariusz",
  "Karta pracy",
  "Quiz",
  "Prezentacja",
  "Historia",
  "Fiszki",
  "Ćwiczenie",
  "Sprawdzian",
  "Kartkówka",
  "Praca domowa",
] as const;
export type MaterialType = (typeof materialTypes)[number];

export const eventTypes = [
  "Sprawdzian",
  "Kartkówka",
  "Zebranie",
  "Wycieczka",
  "Konsultacje",
  "Wydarzenie",
  "Dzień wolny",
] as const;

export const noteTypes = ["Pochwała", "Informacja", "Uwaga"] as const;

export const announcementAudiences = ["Wszyscy", "Pracownicy", "Rodzice", "Uczniowie"] as const;
export const announcementPriorities = ["Zwykły", "Ważny", "Pilny"] as const;

export const supportTypes = [
  "Konsultacja",
  "Pedagog",
  "Psycholog",
  "Rewalidacja",
  "Zajęcia wyrównawcze",
] as const;

export const clubTypes = [
  "Koło zainteresowań",
  "Świetlica",
  "Sport",
  "Zajęcia wyrównawcze",
] as const;

export const consentTypes = [
  "AI Tutor",
  "Asystent AI — informacja o modelach",
  "Analiza zdjęć",
  "Głos",
  "Wycieczka",
  "Wizerunek",
] as const;

export const ticketCategories = ["Problem", "Sugestia", "Pytanie"] as const;

export const safetyCategories = [
  "BULLYING",
  "VIOLENCE",
  "SELF_HARM",
  "ABUSE",
  "OTHER_RISK",
] as const;
export type SafetyCategory = (typeof safetyCategories)[number];

const safetyCategoryLabels: Record<SafetyCategory, string> = {
  BULLYING: "Nękanie lub cyberprzemoc",
  VIOLENCE: "Przemoc",
  SELF_HARM: "Obawa o własne bezpieczeństwo",
  ABUSE: "Krzywdzenie lub naruszenie granic",
  OTHER_RISK: "Inna sytuacja wymagająca pomocy",
};

/** The text of a safety report's category. */
export const safetyCategoryText = (category: unknown): string =>
  ownEntry(safetyCategoryLabels, String(category)) ?? safetyCategoryLabels.OTHER_RISK;

export const documentTypes = [
  "Regulamin",
  "Procedura",
  "Podstawa programowa",
  "Informacja",
  "Wzór",
] as const;
export const documentAudiences = ["Wszyscy", "Pracownicy"] as const;

export const registerTypes = [
  "Zaświadczenie",
  "Legitymacja",
  "Rekrutacja",
  "Przeniesienie",
  "Korespondencja",
  "Inne",
] as const;
