import { withDecimalSign } from "../../core/text/formatNumber";

/**
 * The limits that decide when a pupil needs help. The local server applies them, and the panel
 * explains them.
 */
export const atRiskRules = {
  /** Below this weighted average, the pupil may fail the subject. */
  failAverage: 1.75,
  /** Below this average, a drop of at least `trendDrop` counts too. */
  lowAverage: 2.5,
  trendDrop: 0.25,
  minGradesForTrend: 4,
  /** Shares of a subject's lessons, and of all lessons. */
  subjectAbsence: 0.5,
  subjectUnexcused: 0.5,
  overallUnexcused: 0.3,
  /** With fewer lessons, the shares mean nothing yet. */
  minSubjectLessons: 4,
  minOverallLessons: 10,
  negativeNotes: 3,
  notesWindowDays: 30,
  negativeNotesYear: 6,
} as const;

const fractionAsPercent = (share: number): string => `${Math.round(share * 100)}%`;

export function atRiskRulesText(): string {
  const { negativeNotes, notesWindowDays } = atRiskRules;
  const fail = withDecimalSign(atRiskRules.failAverage);
  const low = withDecimalSign(atRiskRules.lowAverage);
  const absent = fractionAsPercent(atRiskRules.subjectAbsence);
  const unexcused = fractionAsPercent(atRiskRules.overallUnexcused);
  return `Reguły: średnia ważona poniżej ${fail} lub poniżej ${low} i spadająca; nieobecności powyżej ${absent} lekcji przedmiotu; nieusprawiedliwione nieobecności od ${unexcused} wszystkich lekcji; co najmniej ${negativeNotes} uwagi negatywne w ciągu ${notesWindowDays} dni. To wskazówka do rozmowy i wsparcia, nie ocena ucznia.`;
}
