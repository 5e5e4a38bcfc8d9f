import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useLayoutEffect,
  useState,
} from "react";
import { isNativeApp } from "../phone/platform";
import { storedValue } from "../storedValue";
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
    const follow = () => setLocaleState(currentLocale());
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

/** Rewrites the address in place; all else follows its back/forward event. */
function setLocale(locale: Locale): void {
  replaceAddress(locale);
  storedValue("vs-locale", locale);
  window.dispatchEvent(new PopStateEvent("popstate", { state: history.state }));
}

/** Settles the language before the first render; from then on it follows the address. */
export function startLocale(): Locale {
  // The phone app opens at an address that it does not choose, so it keeps the last choice.
  if (
    isNativeApp &&
    localeFromPath(location.pathname) === "pl" &&
    storedValue("vs-locale") === "en"
  ) {
    replaceAddress("en");
  }
  const follow = () => rememberLocale(localeFromPath(location.pathname));
  // Ahead of the router: the screen that it shows may ask the server for texts at once.
  window.addEventListener("popstate", follow);
  follow();
  return currentLocale();
}

function replaceAddress(locale: Locale): void {
  const path = localePath(stripLocalePrefix(location.pathname), locale);
  history.replaceState(history.state, "", path + location.search + location.hash);
}
