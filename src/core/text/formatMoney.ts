import { currentLocale, intlLocaleTag } from "../locale/locale";

/** An amount in złoty, as the language writes it: that of the interface, or the one given. */
export const formatMoney = (amount: number, locale = currentLocale()) =>
  new Intl.NumberFormat(intlLocaleTag(locale), { style: "currency", currency: "PLN" }).format(
    amount,
  );
