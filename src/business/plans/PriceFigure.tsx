import { useLocale } from "../../core/locale/LocaleProvider";
import { formatPrice } from "../../core/text/formatPrice";

/** A price with a large figure: "49 zł", or "PLN 49" in English. */
export function PriceFigure({ cents }: { cents: number }) {
  // untranslated: only shown in English
  const currencyBefore = useLocale() === "en" ? "PLN " : "";
  return (
    <>
      {currencyBefore}
      <b>{formatPrice(cents)}</b>
      {!currencyBefore && " zł"}
    </>
  );
}
