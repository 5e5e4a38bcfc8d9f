import { useLocale } from "../locale/LocaleProvider";

/**
 * The key for data that the server writes in the user's language: another language loads it again.
 */
export function useReaderPath(path: string): string {
  return `${path}#${useLocale()}`;
}
