import { currentLocale, intlLocaleTag } from "../locale/locale";

/** An amount in złoty, in the given or the current language. */
export const formatMoney = (amount: number, locale = currentLocale()) =>
  new Intl.NumberFormat(intlLocaleTag(locale), { style: "currency", currency: "PLN" }).format(
    amount,
  );
