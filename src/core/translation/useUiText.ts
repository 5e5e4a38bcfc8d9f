import { useCallback, useSyncExternalStore } from "react";
import { useLocale } from "../locale/LocaleProvider";
import { english, translateText } from "./translateText";

/**
 * For screens that shorten a text, join it with a user's own words or search in it, before they
 * draw it: what they draw is then marked `translate="no"`. A new function comes with a new answer.
 */
export function useUiText(): (polish: string) => string {
  const locale = useLocale();
  const hasEnglish = useSyncExternalStore(english.follow, english.arrivals, english.arrivals);
  return useCallback(
    (polish) => (hasEnglish ? translateText(polish, locale) : polish),
    [locale, hasEnglish],
  );
}
