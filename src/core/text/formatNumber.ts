import { currentLocale } from "../locale/locale";
import { round } from "../round";

/**
 * A number in the interface language with at most so many fraction digits. The browser's own formatter
 * writes the same, but the first one costs a slow phone up to 100 ms.
 */
export function formatNumber(value: number, digits: number): string {
  const rounded = round(Math.abs(value), digits);
  const [whole = "", fraction] = String(rounded).split(".");
  const isEnglish = currentLocale() === "en";
  const groups = isEnglish || whole.length > 4 ? whole.split(/(?=(?:\d{3})+$)/) : [whole];
  return [
    // What prints as zero has no sign.
    value < 0 && rounded ? "-" : "",
    groups.join(isEnglish ? "," : "\u00a0"),
    fraction ? withDecimalSign(`.${fraction}`) : "",
  ].join("");
}

/** A figure with all its digits and the decimal sign of the interface language. */
export const withDecimalSign = (figure: number | string): string =>
  currentLocale() === "en" ? String(figure) : String(figure).replace(".", ",");
