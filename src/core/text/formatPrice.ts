import { intlLocaleTag } from "../locale/locale";

/** Converts grosze to złoty with as few decimals as possible: "49", "49,9". */
export const formatPrice = (cents: number) =>
  new Intl.NumberFormat(intlLocaleTag()).format(cents / 100);
