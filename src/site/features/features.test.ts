import { expect, it } from "vitest";
import { featureCatalogue, findFeature } from "./featureCatalogue";
import { featuresFor } from "./featuresFor";

it.each([
  ["dziennik", "Dziennik i oceny"],
  ["Dziennik", undefined],
  ["dziennik ", undefined],
  ["", undefined],
])("finds a feature by its exact id: %j", (id, title) =>
  expect(findFeature(id)?.title).toBe(title),
);

const everything = featureCatalogue.map(({ id }) => id);

it.each<[string, string, string | undefined, readonly string[]]>([
  ["capitals and diacritics", "ZASTĘPSTWA", undefined, ["plan-zastepstwa"]],
  ["neither capitals nor diacritics", "i zastepstwa", undefined, ["plan-zastepstwa"]],
  ["an ł as an l", "wlasny bank pytan", undefined, ["bank-pytan"]],
  ["the end of a title and the start of its text", "oceny temat", undefined, ["dziennik"]],
  ["one blank, which every text has", " ", undefined, everything],
  ["two blanks, which none has", "  ", undefined, []],
  [
    "an area in the catalogue's order",
    "",
    "Organizacja",
    ["rok-szkolny", "wycieczki-zgody", "dziennik", "plan-zastepstwa", "frekwencja"],
  ],
  ["an area together with a text", "zastępstwa", "Nauczanie", []],
])("finds features by %s", (_how, search, area, ids) =>
  expect(featuresFor(search, area)).toEqual(ids),
);
