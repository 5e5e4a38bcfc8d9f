import { z } from "zod";
import { aiMinAgeLimits, defaultSchoolSettings } from "../schoolSettings";

/** The age groups that a school sets rules for; together they cover every age. */
export const aiAgeBands = [
  { id: "under6", label: "Poniżej 6 lat", youngest: 0, oldest: 5 },
  { id: "6to9", label: "6–9 lat", youngest: 6, oldest: 9 },
  { id: "10to12", label: "10–12 lat", youngest: 10, oldest: 12 },
  { id: "13to15", label: "13–15 lat", youngest: 13, oldest: 15 },
  { id: "16to17", label: "16–17 lat", youngest: 16, oldest: 17 },
  { id: "adult", label: "18 lat i więcej", youngest: 18, oldest: 130 },
] as const;

export const aiAgeFeatures = [
  { id: "tutor", label: "Korepetytor i rozmowa AI" },
  { id: "voice", label: "Głos i polecenia głosowe" },
  { id: "vision", label: "Analiza zdjęć zadań" },
] as const;

export type AiAgeBand = (typeof aiAgeBands)[number]["id"];
export type AiAgeFeature = (typeof aiAgeFeatures)[number]["id"];

const OLDEST = 130;

/** One rule for each age group. */
export const agePolicyRulesSchema = z
  .array(
    z.strictObject({
      band: z.enum(aiAgeBands.map(({ id }) => id)),
      tutor: z.boolean(),
      voice: z.boolean(),
      vision: z.boolean(),
    }),
  )
  .length(aiAgeBands.length)
  .refine((rules) => new Set(rules.map(({ band }) => band)).size === aiAgeBands.length);

export type AgeRule = z.infer<typeof agePolicyRulesSchema>[number];

export interface AgePolicy {
  version: number;
  rules: readonly AgeRule[];
}

/** A saved version. */
export interface SavedAgePolicy extends AgePolicy {
  /** The name of the user who saved it. */
  actor: string;
  createdAt: string;
}

interface AgeRange {
  youngest: number;
  oldest: number;
}

export interface AgePolicyDecision {
  allowed: boolean;
  code: "ALLOWED" | "AGE_POLICY_INVALID" | "AGE_REQUIRED" | "AGE_POLICY" | "AGE_FEATURE_DISABLED";
  reason: string;
  /** The age groups that the pupil may belong to. */
  bands: readonly AiAgeBand[];
  ageRange: AgeRange | null;
}

/**
 * Whether a pupil's age allows a feature. Only the year of birth is known, so the pupil may have
 * either of two ages, and the stricter rule applies.
 */
export function evaluateAgePolicy(
  rules: readonly AgeRule[],
  birthYear: number | null,
  feature: AiAgeFeature,
  minimumAge: number = defaultSchoolSettings.aiMinAge,
  year = new Date().getUTCFullYear(),
): AgePolicyDecision {
  const unknownAge = { allowed: false, bands: [], ageRange: null };
  if (!agePolicyRulesSchema.safeParse(rules).success) {
    return {
      ...unknownAge,
      code: "AGE_POLICY_INVALID",
      reason: "Polityka grup wieku wymaga poprawienia przez administratora.",
    };
  }
  const { min, max } = aiMinAgeLimits;
  if (!Number.isInteger(year) || !isWholeWithin(minimumAge, min, max)) {
    return {
      ...unknownAge,
      code: "AGE_POLICY_INVALID",
      reason: "Polityka wieku wymaga poprawienia przez administratora.",
    };
  }
  if (birthYear === null || !isWholeWithin(birthYear, year - OLDEST, year)) {
    return {
      ...unknownAge,
      code: "AGE_REQUIRED",
      reason:
        "Administrator lub opiekun musi uzupełnić prawidłowy rok urodzenia przed uruchomieniem tej funkcji.",
    };
  }

  const oldest = year - birthYear;
  const ageRange = { youngest: Math.max(0, oldest - 1), oldest };
  const bands = aiAgeBands
    .filter((band) => band.youngest <= oldest && band.oldest >= ageRange.youngest)
    .map(({ id }) => id);
  const age = { bands, ageRange };
  if (ageRange.youngest < minimumAge) {
    return {
      ...age,
      allowed: false,
      code: "AGE_POLICY",
      reason: "Funkcja jest niedostępna dla tego wieku według polityki szkoły.",
    };
  }
  if (!bands.every((id) => rules.some((rule) => rule.band === id && rule[feature]))) {
    return {
      ...age,
      allowed: false,
      code: "AGE_FEATURE_DISABLED",
      reason: "Szkoła wyłączyła tę funkcję dla grupy wieku ucznia.",
    };
  }
  return {
    ...age,
    allowed: true,
    code: "ALLOWED",
    reason:
      "Grupa wieku dopuszcza tę funkcję. Nadal obowiązują zasady szkoły, zgody opiekunów i konfiguracja dostawcy.",
  };
}

const isWholeWithin = (value: number, min: number, max: number) =>
  Number.isInteger(value) && value >= min && value <= max;
