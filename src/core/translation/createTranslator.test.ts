import { describe, expect, it } from "vitest";
import { createTranslator } from "./createTranslator";

const pairs = {
  Oceny: "Grades",
  lekcje: "lessons",
  "Nowa klasa": "New class",
  "{p0} · {p1}": "{p1} / {p0}",
  "{p0} w {p1}": "{p0} in {p1}",
  "Do {p0} dodaj {p1}, przechodząc przez {p2}": "Add {p1} to {p0}, going through {p2}",
  "Wersja {p0}": "Version {p0}",
  "Wersja {p0} z dnia {p1}": "Version {p0} of {p1}",
  "Plan {p0}": "Second {p0}",
  "{p0} Plan": "First {p0}",
  "Masz {p0}": "You have {p0}",
  "Brak sieci. Poczekaj.": "You are offline. Please wait.",
  "Nic nie zginie.": "Nothing gets lost.",
  "Dla {uczen}": "For {uczen}",
  "{p0}, {p1}, {p2}, {p3} i {p4} czekają": "{p0}, {p1}, {p2}, {p3} and {p4} are waiting",
};
const polish = Object.fromEntries(Object.keys(pairs).map((text, index) => [`ui_${index}`, text]));
const english = Object.fromEntries(
  Object.values(pairs).map((text, index) => [`ui_${index}`, text]),
);
const translate = createTranslator(polish, english);

describe("translates", () => {
  it.each([
    ["a known text", "Oceny", "Grades"],
    ["a text with white space around it", "  Oceny\n", "  Grades\n"],
    ["a text with line breaks", "Nowa\n   klasa", "New class"],
    ["a text with braces that are no placeholder", "Dla {uczen}", "For {uczen}"],
    [
      "a text whose values have another order in English",
      "Do A dodaj B, przechodząc przez C",
      "Add B to A, going through C",
    ],
    [
      "with the pattern that has the most fixed text",
      "Wersja 2 z dnia 1 maja",
      "Version 2 of 1 maja",
    ],
    ["with the alphabetically first of two equally long patterns", "Plan i Plan", "First Plan i"],
    [
      "with the first value as short as possible",
      "Nauka w domu w piątek",
      "Nauka in domu w piątek",
    ],
    ["a value that is a known text", "Masz  Oceny", "You have Grades"],
    ["the text around an unknown value", "Masz Oceny Jana", "You have Oceny Jana"],
    [
      "the text around a value with special characters",
      "Masz $& $1 {p0} \\",
      "You have $& $1 {p0} \\",
    ],
    ["each part between middle dots", "Oceny · Jan · Wersja 3", "Grades · Jan · Version 3"],
    [
      "an error and what follows it",
      "Brak sieci. Poczekaj. Nic nie zginie.",
      "You are offline. Please wait. Nothing gets lost.",
    ],
    ["a text after a number", "−1,5 lekcje", "−1,5 lessons"],
    ["a text after a number, between middle dots", "12 lekcje · Jan", "12 lessons · Jan"],
  ])("%s", (_what, text, expected) => expect(translate(text)).toBe(expected));
});

describe("returns unchanged", () => {
  it.each([
    ["an unknown text", " Jan  Kowalski "],
    ["a blank text", " \n "],
    ["a known text in lower case", "oceny"],
    ["unknown parts between middle dots", "Jan · Anna"],
    ["a known text before an unknown one", "Nic nie zginie. Pozdrawiam."],
    ["a pattern with an empty value", "Do dodaj , przechodząc przez C"],
    ["a number before a text that matches a pattern", "3 Wersja 2"],
    ["a number without a space after it", "3lekcje"],
    ["a long text that matches a pattern", `Masz ${"a".repeat(16_000)}`],
  ])("%s", (_what, text) => expect(translate(text)).toBe(text));
});

it("handles a long text in which a pattern could match at thousands of positions", () => {
  // A regular expression with lazy groups would take forever.
  const text = "Jan, ".repeat(3000);
  expect(translate(text)).toBe(text);
});

it("uses texts that load later", () => {
  const growing = createTranslator({ ui_a: "Wersja {p0}" }, { ui_a: "Version {p0}" });
  expect(growing("Wersja 2 z dnia 1 maja")).toBe("Version 2 z dnia 1 maja");
  growing.addTexts(
    { ui_b: "Wersja {p0} z dnia {p1}", ui_c: "1 maja" },
    { ui_b: "Version {p0} of {p1}", ui_c: "1 May" },
  );
  expect(growing("Wersja 2 z dnia 1 maja")).toBe("Version 2 of 1 May");
  expect(growing("Wersja 3")).toBe("Version 3");
});

it("throws an error with the key that has no English text", () => {
  const incomplete = createTranslator(polish, { ui_0: "Grades" });
  expect(() => incomplete("Nowa klasa")).toThrow("Translation catalogue incomplete: ui_2");
  expect(() => incomplete("Wersja 2")).toThrow("Translation template incomplete: ui_6");
  expect(incomplete("5 lekcje")).toBe("5 lekcje");
});
