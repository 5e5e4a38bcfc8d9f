import { useLocale } from "../locale/LocaleProvider";

/**
 * The `useLoad` key for data with texts in the user's language: a new language loads the data again.
 */
export function useLocalizedPath(path: string): string {
  return `${path}#${useLocale()}`;
}
