import { currentLocale, intlLocaleTag } from "../locale/locale";

/** Converts grosze to złoty with as few decimals as possible: "49", "49,9". */
export const formatPrice = (cents: number) =>
  new Intl.NumberFormat(intlLocaleTag()).format(cents / 100);

/** A price with its currency: "49,9 zł", or "PLN 49.9" in English. */
// untranslated: each language has its own form
export const inPln = (cents: number) =>
  currentLocale() === "en" ? `PLN\u00a0${formatPrice(cents)}` : `${formatPrice(cents)}\u00a0zł`;
