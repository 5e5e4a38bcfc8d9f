import { useLocale } from "../locale/LocaleProvider";

/** A price with an emphasised figure: "49 zł", or "PLN 49" in English. */
export function PriceFigure({ figure }: { figure: string }) {
  // untranslated: each language has its own form
  const [before, after] = useLocale() === "en" ? ["PLN ", ""] : ["", " zł"];
  return (
    <>
      {before}
      <b>{figure}</b>
      {after}
    </>
  );
}
