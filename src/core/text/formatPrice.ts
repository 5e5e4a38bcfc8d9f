import { intlLocaleTag } from "../locale/locale";

/** Grosze as złoty with no more decimals than they need: "49", "49,9". */
export const formatPrice = (cents: number) =>
  new Intl.NumberFormat(intlLocaleTag()).format(cents / 100);
