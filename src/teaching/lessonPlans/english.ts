/**
 * Gives the English name of each of the five lesson phases, keyed by the exact Polish strings that
 * `lessonPhases` in `expandPlan.ts` puts into a plan's flow.
 */
export const english: Record<string, string> = {
  Wprowadzenie: "Introduction",
  Odkrywamy: "Discovering",
  Ćwiczymy: "Practising",
  Sprawdzamy: "Checking",
  Podsumowanie: "Summary",
};
