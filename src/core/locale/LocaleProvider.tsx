import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useLayoutEffect,
  useState,
} from "react";
import { isNativeApp } from "../phone/platform";
import { storedValue, storeValue } from "../storedValue";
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
    // The address may have changed while the first screen was rendering.
    follow();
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

/** Replaces the address; everything else follows the `popstate` event. */
function setLocale(locale: Locale): void {
  replaceAddress(locale);
  storeValue("vs-locale", locale);
  window.dispatchEvent(new PopStateEvent("popstate", { state: history.state }));
}

/** Sets the language before the first render. Afterwards it follows the address. */
export function startLocale(): Locale {
  // The phone app always starts at the same address, so it remembers the last selection.
  if (
    isNativeApp &&
    localeFromPath(location.pathname) === "pl" &&
    storedValue("vs-locale") === "en"
  ) {
    replaceAddress("en");
  }
  const follow = () => rememberLocale(localeFromPath(location.pathname));
  // Added before the router's listener, so that the next screen's requests use the new language.
  window.addEventListener("popstate", follow);
  follow();
  return currentLocale();
}

function replaceAddress(locale: Locale): void {
  const path = localePath(stripLocalePrefix(location.pathname), locale);
  history.replaceState(history.state, "", path + location.search + location.hash);
}
