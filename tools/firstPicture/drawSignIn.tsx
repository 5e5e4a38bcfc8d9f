import { renderToStaticMarkup } from "react-dom/server";
import { MemoryRouter } from "react-router";
import { LanguageToolbar } from "../../src/core/locale/LanguageToolbar";
import { LocaleContext } from "../../src/core/locale/LocaleProvider";
import { type Locale, localePath } from "../../src/core/locale/locale";
import { createTranslator } from "../../src/core/translation/createTranslator";
import { LoginPage } from "../../src/sign-in/LoginPage";
import { makeCatalogues } from "../texts/makeCatalogues";
import { pairFiles, readPairs } from "../texts/readPairs";

/** The sign-in page as the client first draws it. */
export function drawSignIn(locale: Locale): string {
  const page = renderToStaticMarkup(
    <LocaleContext value={locale}>
      <MemoryRouter
        basename={localePath("/", locale)}
        initialEntries={[localePath("/logowanie", locale)]}
      >
        <LanguageToolbar />
        <LoginPage />
      </MemoryRouter>
    </LocaleContext>,
  ).replace(/^<link[^>]*>/, "");
  return locale === "en" ? inEnglish(page) : page;
}

function inEnglish(page: string): string {
  const { polish, english } = makeCatalogues(pairFiles().flatMap(readPairs));
  const toEnglish = createTranslator(polish, english);
  return page
    .replace(/(?<=>)[^<]+/g, toEnglish)
    .replace(/(?<=(?:title|aria-label|placeholder|alt)=")[^"]+/g, toEnglish);
}
