import { intlLocaleTag } from "../locale/locale";

/** An amount in złoty in the interface language. */
export const formatMoney = (amount: number) =>
  new Intl.NumberFormat(intlLocaleTag(), { style: "currency", currency: "PLN" }).format(amount);
