/*
 * Checks the keys and the order of both catalogues on a small list with one repeated pair.
 */
import { expect, it } from "vitest";
import { makeCatalogues } from "./makeCatalogues";

it("gives both languages the same keys, and sorts Polish by text and English by key", () => {
  const { polish, english } = makeCatalogues([
    { polish: "Zamknij", english: "Close" },
    { polish: "łatwy", english: "easy" },
    { polish: "Łódź", english: "Łódź" },
    { polish: "5 lekcji", english: "5 lessons" },
    { polish: "„Cytat”", english: "“Quotation”" },
    { polish: "Mapa", english: "Map" },
    { polish: "Zamknij", english: "Close" },
  ]);
  // Seven pairs give six texts. The order ignores case and puts "ł" before "m".
  expect(Object.values(polish)).toEqual([
    "„Cytat”",
    "5 lekcji",
    "łatwy",
    "Łódź",
    "Mapa",
    "Zamknij",
  ]);
  // The key is derived from the Polish text alone, so new English leaves it unchanged.
  expect(polish).toHaveProperty("ui_00b8d851752c5295", "Zamknij");
  expect(Object.keys(english)).toEqual(Object.keys(polish).sort());
});
