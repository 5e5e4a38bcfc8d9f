import { useContext } from "react";
import { SetLocaleContext, useLocale } from "./LocaleProvider";
import "./LanguageSelect.css";

/** The only control that changes the interface language. */
export function LanguageSelect({ compact = false }: { compact?: boolean }) {
  const locale = useLocale();
  const setLocale = useContext(SetLocaleContext);
  // untranslated: each language has a caption of its own.
  const caption = locale === "en" ? "Language" : "Język";

  return (
    <label className={compact ? "vs-language compact" : "vs-language"} translate="no">
      <span className="visually-hidden">{caption}</span>
      <select
        name="language"
        aria-label={caption}
        value={locale}
        onChange={(event) => setLocale(event.target.value === "en" ? "en" : "pl")}
      >
        <option value="pl" lang="pl">
          {compact ? "PL" : "Polski"}
        </option>
        <option value="en" lang="en">
          {compact ? "EN" : "English"}
        </option>
      </select>
    </label>
  );
}
