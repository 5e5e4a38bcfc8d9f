import { intlLocaleTag } from "../locale/locale";

/** Converts grosze to złoty with as few decimals as possible: "49", "49,9". */
export const formatPrice = (cents: number) =>
  new Intl.NumberFormat(intlLocaleTag()).format(cents / 100);

/** The same with its currency: "49 zł", or "PLN 49" in English. */
export const formatPriceInPln = (cents: number) =>
  new Intl.NumberFormat(intlLocaleTag(), {
    style: "currency",
    currency: "PLN",
    minimumFractionDigits: 0,
  }).format(cents / 100);
