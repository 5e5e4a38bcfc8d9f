import { currentLocale, intlLocaleTag } from "../locale/locale";

const formatters = new Map<string, Intl.NumberFormat>();

/** A number in the interface language with at most so many fraction digits. */
export function formatNumber(value: number, digits: number): string {
  const locale = intlLocaleTag();
  const key = locale + digits;
  // A formatter takes far longer to make than to use.
  const formatter =
    formatters.get(key) ?? new Intl.NumberFormat(locale, { maximumFractionDigits: digits });
  formatters.set(key, formatter);
  // What prints as zero has no sign.
  return formatter.format(value).replace(/^[-−](?=[0.,]*$)/, "");
}

/** A figure with all its digits and the decimal sign of the interface language. */
export const withDecimalSign = (figure: number | string): string =>
  currentLocale() === "en" ? String(figure) : String(figure).replace(".", ",");
