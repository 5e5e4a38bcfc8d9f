import { lazyLibrary } from "../loading/lazyLibrary";
import { currentLocale, type Locale } from "../locale/locale";
import type { Catalogues } from "./englishDocument";

const RETRY_AFTER = 10_000;

// Whoever reads Polish never downloads the English.
const loadEnglish = lazyLibrary(() => import("./englishDocument"));

type LoadPart = () => Promise<Catalogues>;
const parts = new Set<LoadPart>();

let shown: { parts: number; showPolish: () => void } | undefined;
let retry: ReturnType<typeof setTimeout>;

/**
 * Shows the document in the language that it is to have from now on. Completes when it does, and
 * never fails: without the English texts the Polish ones stay, and a little later it tries again.
 */
export async function showLanguage(locale: Locale): Promise<void> {
  clearTimeout(retry);
  if (locale === "pl") {
    shown?.showPolish();
    shown = undefined;
    return;
  }
  try {
    const [{ showEnglish }, ...catalogues] = await Promise.all([
      loadEnglish(),
      ...Array.from(parts, (load) => load()),
    ]);
    // The user may have gone back to Polish meanwhile.
    if (currentLocale() !== "en" || (shown && shown.parts >= catalogues.length)) return;
    shown?.showPolish();
    shown = { parts: catalogues.length, showPolish: showEnglish(catalogues) };
  } catch {
    retry = setTimeout(() => showLanguage(currentLocale()), RETRY_AFTER);
  }
}

/**
 * For parts with many texts that few open: their English loads with them, and only where English is
 * shown. `load` is the same function each time. Completes like `showLanguage`.
 */
export async function needEnglish(load: LoadPart): Promise<void> {
  parts.add(load);
  if (currentLocale() === "en") await showLanguage("en");
}
