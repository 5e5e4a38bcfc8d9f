import { currentLocale } from "../../core/locale/locale";
import { withDecimalSign } from "../../core/text/formatNumber";
import { roundToTenth } from "../charts/formatChartNumber";

/** Returns "śr. 4,5" for the average of new grades. */
export function averageLabel(average: number): string {
  const text = roundToTenth(average).toFixed(1);
  // untranslated: the translation of such a short word would also be applied inside other texts.
  return currentLocale() === "en" ? `avg. ${text}` : `śr. ${withDecimalSign(text)}`;
}
