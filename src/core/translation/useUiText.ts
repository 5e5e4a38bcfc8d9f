import { useCallback, useSyncExternalStore } from "react";
import { useLocale } from "../locale/LocaleProvider";
import { english, translateText } from "./translateText";

/**
 * Translates texts that a component shortens, searches, or joins with user text before it renders
 * them. Mark the result with `translate="no"`. Returns a new function when the language changes.
 */
export function useUiText(): (polish: string) => string {
  const locale = useLocale();
  const hasEnglish = useSyncExternalStore(english.subscribe, english.version, english.version);
  return useCallback(
    (polish) => (hasEnglish ? translateText(polish, locale) : polish),
    [locale, hasEnglish],
  );
}
