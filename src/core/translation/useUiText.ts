import { useCallback, useSyncExternalStore } from "react";
import { useLocale } from "../locale/LocaleProvider";
import { englishTranslator, translateText } from "./translateText";

/**
 * Translates texts that a component shortens, searches, or joins with user text before it renders
 * them. Mark the result with `translate="no"`. Returns a new function when the language changes
 * or more English texts have loaded.
 */
export function useUiText(): (polish: string) => string {
  const locale = useLocale();
  // 0 until the first English texts have loaded.
  const version = useSyncExternalStore(
    englishTranslator.subscribe,
    englishTranslator.version,
    englishTranslator.version,
  );
  return useCallback(
    (polish) => (version ? translateText(polish, locale) : polish),
    [locale, version],
  );
}
