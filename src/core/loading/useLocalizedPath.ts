import { useLocale } from "../locale/LocaleProvider";

/**
 * Adds the user's language to a `useLoad` key, so that a new language loads the data again. The
 * part after # isn't sent to the server.
 */
export function useLocalizedPath(path: string): string {
  return `${path}#${useLocale()}`;
}
