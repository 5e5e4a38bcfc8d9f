import { withDecimalSign } from "../../core/text/formatNumber";
import type { AtRiskReason } from "./atRiskReport";

/** Returns undefined for an unknown code, which a newer server may send. */
export function atRiskReasonText(reason: AtRiskReason): string | undefined {
  switch (reason.code) {
    case "AVERAGE_FAIL":
      return `${reason.subject}: średnia ważona ${withDecimalSign(reason.value)} (poniżej ${withDecimalSign(reason.threshold)}) — zagrożenie oceną niedostateczną.`;
    case "AVERAGE_FALLING":
      return `${reason.subject}: średnia ważona ${withDecimalSign(reason.value)} spada (wcześniej ${withDecimalSign(reason.previous ?? 0)}).`;
    case "UNEXCUSED_SUBJECT":
      return `${reason.subject}: nieusprawiedliwione nieobecności na ${reason.value}% lekcji (${reason.count} z ${reason.total}).`;
    case "ABSENCE_SUBJECT":
      return `${reason.subject}: nieobecności na ${reason.value}% lekcji (${reason.count} z ${reason.total}) — zagrożenie nieklasyfikowaniem.`;
    case "UNEXCUSED_OVERALL":
      return `Nieusprawiedliwione nieobecności: ${reason.value}% wszystkich lekcji (${reason.count} z ${reason.total}).`;
    case "NEGATIVE_NOTES":
      return reason.windowDays
        ? `Uwagi negatywne w ostatnich ${reason.windowDays} dniach: ${reason.count}.`
        : `Uwagi negatywne w tym roku szkolnym: ${reason.count}.`;
  }
}
