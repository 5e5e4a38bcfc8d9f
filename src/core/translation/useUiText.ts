import { useSyncExternalStore } from "react";
import { useLocale } from "../locale/LocaleProvider";
import { english, translateText } from "./translateText";

/**
 * For screens that shorten a text, or join it with a user's own words, before they draw it: what
 * they draw is then marked `translate="no"`.
 */
export function useUiText(): (polish: string) => string {
  const locale = useLocale();
  useSyncExternalStore(english.follow, english.hasArrived);
  return (polish) => translateText(polish, locale);
}
