import { expect, it } from "vitest";
import { createTemplateSearch } from "./createTemplateSearch";
import { templateWith } from "./testing/templateWith";

const templates = [
  templateWith({ title: "Zgoda na wycieczkę" }),
  templateWith({ title: "Łódź: zgoda" }),
  templateWith({ title: "Lublin: zgoda" }),
  templateWith({ title: "Skreślenie", group: "decyzje", description: "Nie wymaga zgody." }),
  templateWith({ title: "Karta", keywords: ["Zgoda rodzica", "WF"] }),
];
const english: Record<string, string> = { Skreślenie: "Removal", Decyzje: "Decisions" };

it.each([
  ["lists matches at the start of a title first, then other titles", "ZGODA", [0, 2, 1, 4]],
  ["finds words in any order and in any text", "rodzica karta", [4]],
  ["finds nothing if one word is missing", "zgoda rodzica wycieczka", []],
  ["finds the kind of document", "decyzje", [3]],
  ["lists all documents if the search has no words", " … ", [4, 2, 1, 3, 0]],
  ["finds translated texts", "decisions removal", [3]],
  ["also finds the Polish texts when the page is in English", "skreslenie", [3]],
])("%s", (_what, query, indexes) => {
  const find = createTemplateSearch(templates, (text) => english[text] ?? text);
  expect(find(query)).toEqual(indexes.map((index) => templates[index]));
});
