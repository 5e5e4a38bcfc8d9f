import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useLayoutEffect,
  useState,
} from "react";
import { isNativeApp } from "../phone/platform";
import { showLanguage } from "../translation/showLanguage";
import {
  currentLocale,
  type Locale,
  localeFromPath,
  localePath,
  rememberLocale,
  stripLocalePrefix,
} from "./locale";

export const LocaleContext = createContext<Locale>("pl");
export const SetLocaleContext = createContext<(locale: Locale) => void>(() => {});

export const useLocale = () => useContext(LocaleContext);

export function LocaleProvider({ children }: { children: ReactNode }) {
  const [locale, setLocaleState] = useState(currentLocale);

  useEffect(() => {
    const follow = () => {
      const next = localeFromPath(location.pathname);
      rememberLocale(next);
      setLocaleState(next);
    };
    window.addEventListener("popstate", follow);
    return () => window.removeEventListener("popstate", follow);
  }, []);

  useLayoutEffect(() => {
    void showLanguage(locale);
  }, [locale]);

  return (
    <LocaleContext value={locale}>
      <SetLocaleContext value={setLocale}>{children}</SetLocaleContext>
    </LocaleContext>
  );
}

/** Rewrites the address in place; the provider and the router follow its back/forward event. */
function setLocale(locale: Locale): void {
  rememberLocale(locale);
  replaceAddress(locale);
  try {
    localStorage.setItem("vs-locale", locale);
  } catch {
    // Blocked storage: the choice lasts as long as the address keeps it.
  }
  window.dispatchEvent(new PopStateEvent("popstate", { state: history.state }));
}

/** Settles the language before the first render. */
export function startLocale(): Locale {
  let locale = localeFromPath(location.pathname);
  // The phone app opens at an address that it does not choose, so it keeps the last choice.
  if (isNativeApp && locale === "pl" && storedLocale() === "en") {
    locale = "en";
    replaceAddress(locale);
  }
  rememberLocale(locale);
  return locale;
}

function storedLocale(): string | null {
  try {
    return localStorage.getItem("vs-locale");
  } catch {
    return null;
  }
}

function replaceAddress(locale: Locale): void {
  const path = localePath(stripLocalePrefix(location.pathname), locale);
  history.replaceState(history.state, "", path + location.search + location.hash);
}
