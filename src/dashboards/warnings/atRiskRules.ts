import { intlLocaleTag } from "../../core/locale/locale";

/** When a pupil needs help. The service applies these numbers, and the panel explains them. */
export const atRiskRules = {
  /** The weighted average below which a subject may be failed. */
  failAverage: 1.75,
  /** The one below which a falling average counts, and what counts as falling. */
  lowAverage: 2.5,
  trendDrop: 0.25,
  minGradesForTrend: 4,
  /** Shares of a subject's lessons, and of all lessons. */
  subjectAbsence: 0.5,
  subjectUnexcused: 0.5,
  overallUnexcused: 0.3,
  /** Fewer lessons than these tell nothing yet. */
  minSubjectLessons: 4,
  minOverallLessons: 10,
  negativeNotes: 3,
  notesWindowDays: 30,
  negativeNotesYear: 6,
} as const;

/** All digits of a number with the decimal sign of the interface language. */
export const withDecimalComma = (value: number): string =>
  intlLocaleTag() === "pl-PL" ? String(value).replace(".", ",") : String(value);

const fractionAsPercent = (share: number): string => `${Math.round(share * 100)}%`;

export function atRiskRulesText(): string {
  const { negativeNotes, notesWindowDays } = atRiskRules;
  const fail = withDecimalComma(atRiskRules.failAverage);
  const low = withDecimalComma(atRiskRules.lowAverage);
  const absent = fractionAsPercent(atRiskRules.subjectAbsence);
  const unexcused = fractionAsPercent(atRiskRules.overallUnexcused);
  return `Reguły: średnia ważona poniżej ${fail} lub poniżej ${low} i spadająca; nieobecności powyżej ${absent} lekcji przedmiotu; nieusprawiedliwione nieobecności od ${unexcused} wszystkich lekcji; co najmniej ${negativeNotes} uwagi negatywne w ciągu ${notesWindowDays} dni. To wskazówka do rozmowy i wsparcia, nie ocena ucznia.`;
}
