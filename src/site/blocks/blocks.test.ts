/*
 * Guards the small rules that the site's pages share: search folding, the fallback photo, unique
 * card ids and page titles by exact address.
 */
import { expect, it } from "vitest";
import { audienceCards } from "../audiences/audienceCards";
import { featureCards } from "../features/featureCards";
import { findPageMeta } from "../pageMeta";
import { foldSiteText } from "./foldSiteText";
import { rolePhotoOf } from "./rolePhotos";

// Ł has no Unicode decomposition, so stripping accents alone would leave it unchanged. The double
// blanks check that spaces are not collapsed.
it("ignores case and diacritics in a search, but not blanks and punctuation", () =>
  expect(foldSiteText("ŁÓDŹ,  Zażółć — gęślą!")).toBe("lodz,  zazolc — gesla!"));

// Every plain object inherits "constructor", so a simple lookup would find a function and skip the
// fallback.
it("uses the photo of a school for an unknown audience", () =>
  expect(rolePhotoOf("constructor")).toBe(rolePhotoOf("szkoly")));

// The ids serve as React keys and as parts of addresses, so a duplicate would make two cards share
// one page.
it("never gives two cards the same id", () => {
  for (const cards of [audienceCards, featureCards]) {
    expect(new Set(cards.map(({ id }) => id)).size).toBe(cards.length);
  }
});

// Addresses must match exactly: a capital letter, a missing id or a trailing slash gives no title.
it.each([
  ["/dla/rodzica", "Dla rodzica · VovazEzozer"],
  ["/funkcje/dziennik", "Dziennik i oceny · VovazEzozer"],
  ["/dla/Rodzica", undefined],
  ["/funkcje/", undefined],
  ["/cennik/", undefined],
])("for the address %s, the page title is %s", (path, title) =>
  expect(findPageMeta(path)?.[0]).toBe(title),
);
