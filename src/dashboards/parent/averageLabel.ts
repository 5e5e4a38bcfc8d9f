import { currentLocale } from "../../core/locale/locale";
import { withDecimalSign } from "../../core/text/formatNumber";
import { roundToTenth } from "../charts/formatChartNumber";

/** "śr. 4,5" for the average of new grades. */
export function averageLabel(average: number): string {
  const text = roundToTenth(average).toFixed(1);
  // untranslated: so short a word would be found in other texts, too.
  return currentLocale() === "en" ? `avg. ${text}` : `śr. ${withDecimalSign(text)}`;
}
