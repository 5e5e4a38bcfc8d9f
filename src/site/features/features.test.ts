/*
 * Checks the lookup by exact id and the search by text and area. Both run on the real catalogue
 * instead of sample data, so new texts, features or a new order can change the expected ids.
 */
import { expect, it } from "vitest";
import { featureCatalogue, findFeature } from "./featureCatalogue";
import { featuresFor } from "./featuresFor";

// Each row holds an id and the title expected for it. Other capitals or a trailing space must lead
// to undefined, as findFeature doesn't normalise its input.
it.each([
  ["dziennik", "Dziennik i oceny"],
  ["Dziennik", undefined],
  ["dziennik ", undefined],
  ["", undefined],
])("for the id %j, finds the feature %j", (id, title) =>
  expect(findFeature(id)?.title).toBe(title),
);

/**
 * Taken from the catalogue itself, so the row that expects all features needs no change when one
 * is added.
 */
const everything = featureCatalogue.map(({ id }) => id);

// A row holds its title, the search text, the area (undefined for all areas) and the ids. As
// toEqual compares arrays by position, the rows also fix the order of the results.
it.each<[string, string, string | undefined, readonly string[]]>([
  ["ignores case", "ZASTĘPSTWA", undefined, ["plan-zastepstwa"]],
  ["ignores missing diacritics", "i zastepstwa", undefined, ["plan-zastepstwa"]],
  ["finds an ł by an l", "wlasny bank pytan", undefined, ["bank-pytan"]],
  [
    "finds words across the end of a title and the start of its text",
    "oceny temat",
    undefined,
    ["dziennik"],
  ],
  ["finds all features by one blank, as every text has one", " ", undefined, everything],
  ["finds nothing by two blanks, as no text has them", "  ", undefined, []],
  [
    "returns the features of an area in the catalogue's order",
    "",
    "Organizacja",
    ["rok-szkolny", "wycieczki-zgody", "dziennik", "plan-zastepstwa", "frekwencja"],
  ],
  ["finds a text only in the chosen area", "zastępstwa", "Nauczanie", []],
])("%s", (_title, search, area, ids) => expect(featuresFor(search, area)).toEqual(ids));
