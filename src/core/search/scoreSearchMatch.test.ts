import { describe, expect, it } from "vitest";
import { scoreSearchMatch } from "./scoreSearchMatch";
import { searchIndex } from "./searchIndex";
import { foldSearchText, isOneEditAway, matchesSearchText } from "./searchText";

it.each([
  ["Zażółć gęślą jaźń", "zazolc gesla jazn"],
  ["  E-dziennik! ", "e dziennik"],
  ["ŁÓDŹ", "lodz"],
  ["Straße 🎒 Ж", "stra e"],
  ["🎒!", ""],
])("folds %j", (text, folded) => expect(foldSearchText(text)).toBe(folded));

it.each([
  ["one letter replaced", "ocena", "ocene", true],
  ["neighbours swapped", "frekwnecja", "frekwencja", true],
  ["a letter left out", "ocna", "ocena", true],
  ["a letter too many", "ocenna", "ocena", true],
  ["a letter too many at the end", "ocena", "ocen", true],
  ["a shorter token", "abcd", "abc", true],
  ["equal words", "ocena", "ocena", false],
  ["two edits", "ocna", "oceny", false],
  ["swapped letters that are not neighbours", "abcd", "cbad", false],
  ["a word of three letters", "abc", "abd", false],
])("%s: %s, %s", (_what, word, token, near) => expect(isOneEditAway(word, token)).toBe(near));

describe("scores", () => {
  it.each<[number, string, string, string?, string?]>([
    [1, " 🎒 ", "Frekwencja"],
    [120, "FREKWENCJA!", "Frekwencja"],
    [100, "dziennik", "Dziennik ocen"],
    [90, "ocen", "Dziennik ocen"],
    // The keywords of these two modules contain the query.
    [80, "obecność", "Frekwencja", "", "attendance"],
    [80, "domowa zadanie", "Zadania", "", "assignments"],
    [60, "4b klasa", "Klasa 4b"],
    [0, "klasa 4c", "Klasa 4b"],
    [30, "frekwnecja", "Frekwencja"],
    [30, "dziennik oden", "Dziennik ocen"],
    [0, "ocna", "Oceny"],
    [60, "spóźnienia", "Frekwencja", "Obecności, spóźnienia"],
    [0, "spóźnienia", "Frekwencja"],
    [0, "obecność", "Frekwencja", "", "constructor"],
    [100, "a".repeat(200), "a".repeat(180)],
  ])("%i for %j in %j", (score, query, title, description, moduleId) => {
    expect(scoreSearchMatch(query, title, description, moduleId)).toBe(score);
  });
});

it.each([
  ["", [""], true],
  ["kartkówka", [""], false],
  ["ulamki kartkowka", ["Kartkówka", "Ułamki zwykłe"], true],
  ["sprawdz", ["Sprawdzian"], true],
])("finds %j in %j: %s", (query, texts, found) => {
  expect(matchesSearchText(query, ...texts)).toBe(found);
});

it.each(["11.11.2026", "2026-11-11", "apel 11.11.2026"])(
  "finds only entries with the exact date for %j",
  (query) => {
    const entries = ["2026-11-10 apel", "2026-11-11 apel", "2026-12-11 apel"];
    expect(searchIndex(entries, (entry) => entry)(query)).toEqual(["2026-11-11 apel"]);
  },
);
