import { currentLocale } from "../locale/locale";
import { round } from "../round";

/**
 * A number in the current language, with at most `digits` decimals. Doesn't use the browser's
 * formatter, since its first use takes up to 100 ms on a slow phone.
 */
export function formatNumber(value: number, digits: number): string {
  const rounded = round(Math.abs(value), digits);
  const [whole = "", fraction] = String(rounded).split(".");
  const isEnglish = currentLocale() === "en";
  const groups = isEnglish || whole.length > 4 ? whole.split(/(?=(?:\d{3})+$)/) : [whole];
  return [
    // A value that rounds to zero has no minus.
    value < 0 && rounded ? "-" : "",
    groups.join(isEnglish ? "," : "\u00a0"),
    fraction ? withDecimalSign(`.${fraction}`) : "",
  ].join("");
}

/** Keeps all digits and only sets the decimal sign of the current language. */
export const withDecimalSign = (figure: number | string): string =>
  currentLocale() === "en" ? String(figure) : String(figure).replace(".", ",");
