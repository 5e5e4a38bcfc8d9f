import { currentLocale, intlLocaleTag } from "../locale/locale";

/** Converts grosze to złoty with as few decimals as possible: "49", "49,9". */
export const formatPrice = (cents: number) =>
  new Intl.NumberFormat(intlLocaleTag()).format(cents / 100);

/** A figure with its currency: "49 zł", or "PLN 49" in English. */
// untranslated: each language has its own form
export const inPln = (figure: number | string) =>
  currentLocale() === "en" ? `PLN\u00a0${figure}` : `${figure}\u00a0zł`;
