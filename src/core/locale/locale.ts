export type Locale = "pl" | "en";

let current: Locale = "pl";

/** The interface language, for code outside React. */
export const currentLocale = () => current;

export function rememberLocale(locale: Locale): void {
  current = locale;
  document.documentElement.lang = locale;
}

/** The language tag for dates, numbers and money. */
export const intlLocaleTag = (locale = current) => (locale === "en" ? "en-GB" : "pl-PL");

export const localeFromPath = (path: string): Locale =>
  path === "/en" || path.startsWith("/en/") ? "en" : "pl";

export const stripLocalePrefix = (path: string): string =>
  localeFromPath(path) === "en" ? path.slice(3) || "/" : path;

/** The same address in the given language; `path` has no language prefix. */
export function localePath(path: string, locale: Locale): string {
  if (locale === "pl") return path;
  return path === "/" ? "/en" : `/en${path}`;
}
