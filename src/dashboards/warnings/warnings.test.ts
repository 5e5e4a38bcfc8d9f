import { afterEach, expect, it } from "vitest";
import { rememberLocale } from "../../core/locale/locale";
import { atRiskReasonText } from "./atRiskReasonText";
import type { AtRiskReason } from "./atRiskReport";
import { atRiskRulesText } from "./atRiskRules";

globalThis.document ??= { documentElement: {} } as Document;
afterEach(() => rememberLocale("pl"));

const lessons = { value: 50, count: 6, total: 12 };

it.each<[AtRiskReason, string]>([
  [
    { code: "AVERAGE_FAIL", subject: "Historia", value: 1.6, threshold: 1.75 },
    "Historia: średnia ważona 1,6 (poniżej 1,75) — zagrożenie oceną niedostateczną.",
  ],
  [
    { code: "AVERAGE_FALLING", subject: "Historia", value: 2.25 },
    "Historia: średnia ważona 2,25 spada (wcześniej 0).",
  ],
  [
    { code: "UNEXCUSED_OVERALL", ...lessons },
    "Nieusprawiedliwione nieobecności: 50% wszystkich lekcji (6 z 12).",
  ],
  [
    { code: "NEGATIVE_NOTES", count: 4, windowDays: 30 },
    "Uwagi negatywne w ostatnich 30 dniach: 4.",
  ],
  [{ code: "NEGATIVE_NOTES", count: 7, windowDays: 0 }, "Uwagi negatywne w tym roku szkolnym: 7."],
])("explains %o", (reason, text) => expect(atRiskReasonText(reason)).toBe(text));

it("explains the rules with their limits, in the user's number format", () => {
  expect(atRiskRulesText()).toContain(
    "poniżej 1,75 lub poniżej 2,5 i spadająca; nieobecności powyżej 50% lekcji przedmiotu; nieusprawiedliwione nieobecności od 30% wszystkich lekcji; co najmniej 3 uwagi negatywne w ciągu 30 dni.",
  );
  rememberLocale("en");
  expect(atRiskRulesText()).toContain("1.75");
});
