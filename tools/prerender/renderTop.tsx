import type { ReactNode } from "react";
import { renderToStaticMarkup } from "react-dom/server";
import { MemoryRouter } from "react-router";
import { LocaleContext } from "../../src/core/locale/LocaleProvider";
import { type Locale, localePath } from "../../src/core/locale/locale";
import { createTranslator } from "../../src/core/translation/createTranslator";
import { makeCatalogues } from "../texts/makeCatalogues";
import { pairFiles, readPairs } from "../texts/readPairs";

/** Returns the HTML of the top of a page, as the client first renders it. */
export function renderTop(path: string, top: ReactNode, locale: Locale): string {
  const page = renderToStaticMarkup(
    <LocaleContext value={locale}>
      <MemoryRouter basename={localePath("/", locale)} initialEntries={[localePath(path, locale)]}>
        {top}
      </MemoryRouter>
    </LocaleContext>,
    // Removes React's preload links: the images load as soon as `public/first.js` shows this HTML.
  ).replace(/^(<link[^>]*>)+/, "");
  return locale === "en" ? inEnglish(page) : page;
}

function inEnglish(page: string): string {
  const { polish, english } = makeCatalogues(pairFiles().flatMap(readPairs));
  const toEnglish = createTranslator(polish, english);
  return page
    .replace(/(?<=>)[^<]+/g, toEnglish)
    .replace(/(?<=(?:title|aria-label|placeholder|alt)=")[^"]+/g, toEnglish);
}
