/*
 * Checks which documents a search finds and in what order; the numbers in each case are positions
 * in `templates`.
 */
import { expect, it } from "vitest";
import { searchTemplates } from "./searchTemplates";
import { documentOf } from "./testing/documentOf";

/**
 * "Łódź" stands before "Lublin" here, but the results expect L before Ł. "Skreślenie" has only
 * "zgody", so a search for "zgoda" must not find it.
 */
const templates = [
  documentOf({ title: "Zgoda na wycieczkę" }),
  documentOf({ title: "Łódź: zgoda" }),
  documentOf({ title: "Lublin: zgoda" }),
  documentOf({ title: "Skreślenie", group: "decyzje", description: "Nie wymaga zgody." }),
  documentOf({ title: "Karta", keywords: ["Zgoda rodzica", "WF"] }),
];
/**
 * Texts without an entry stay Polish, as the callback below falls back to the text itself.
 */
const english: Record<string, string> = { Skreślenie: "Removal", Decyzje: "Decisions" };

it.each([
  ["titles first, the beginning of a title before all", "ZGODA", [0, 2, 1, 4]],
  ["every word, wherever it stands", "rodzica karta", [4]],
  ["nothing where a word is missing", "zgoda rodzica wycieczka", []],
  ["the kind of document", "decyzje", [3]],
  ["all without a word to look for", " … ", [4, 2, 1, 3, 0]],
  ["English, where it is shown", "decisions removal", [3]],
  ["Polish there, too", "skreslenie", [3]],
])("finds %s", (_what, query, places) => {
  const find = searchTemplates(templates, (text) => english[text] ?? text);
  expect(find(query)).toEqual(places.map((place) => templates[place]));
});
