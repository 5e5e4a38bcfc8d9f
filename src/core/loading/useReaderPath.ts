import { useLocale } from "../locale/LocaleProvider";

/** The key to load what the school writes itself: it does so in the language of the request. */
export function useReaderPath(path: string): string {
  return `${path}#${useLocale()}`;
}
