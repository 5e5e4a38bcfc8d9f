import { lazyLibrary } from "../loading/lazyLibrary";
import { currentLocale, type Locale } from "../locale/locale";

const RETRY_AFTER = 10_000;

// Whoever reads Polish never downloads the English.
const loadEnglish = lazyLibrary(() => import("./englishDocument"));

let showPolish: (() => void) | undefined;
let retry: ReturnType<typeof setTimeout>;

/**
 * Shows the document in the language that it is to have from now on. Completes when it does, and
 * never fails: without the English texts the Polish ones stay, and a little later it tries again.
 */
export async function showLanguage(locale: Locale): Promise<void> {
  clearTimeout(retry);
  if (locale === "pl") {
    showPolish?.();
    showPolish = undefined;
    return;
  }
  try {
    const { showEnglish } = await loadEnglish();
    // The user may have gone back to Polish meanwhile.
    if (currentLocale() === "en") showPolish ??= showEnglish();
  } catch {
    retry = setTimeout(() => showLanguage(currentLocale()), RETRY_AFTER);
  }
}
