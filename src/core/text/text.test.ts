import { afterEach, describe, expect, it, vi } from "vitest";
import { rememberLocale } from "../locale/locale";
import { cutText, shortenText } from "./cutText";
import { withDecimalSign } from "./formatNumber";
import { ownEntry } from "./ownEntry";
import { firstName, nameInitials } from "./personName";
import { plural } from "./plural";

vi.stubGlobal("document", { documentElement: {} });
afterEach(() => rememberLocale("pl"));

it("writes a figure with the decimal sign of the language", () => {
  const figures = () => [79.1, "5.00", 100].map(withDecimalSign);
  expect(figures()).toEqual(["79,1", "5,00", "100"]);
  rememberLocale("en");
  expect(figures()).toEqual(["79.1", "5.00", "100"]);
});

it("chooses the Polish noun by the count", () => {
  const forms = (counts: number[]) =>
    counts.map((count) => plural(count, "lekcja", "lekcje", "lekcji"));
  expect(new Set(forms([1]))).toEqual(new Set(["lekcja"]));
  expect(new Set(forms([2, 3, 4, 22, 34, 102, 1003]))).toEqual(new Set(["lekcje"]));
  expect(new Set(forms([0, 5, 11, 12, 13, 14, 21, 25, 101, 112, 1014]))).toEqual(
    new Set(["lekcji"]),
  );
});

describe("cutText", () => {
  it.each([
    ["a text that fits", "Klasa 4a", 8, "Klasa 4a"],
    ["letters", "Klasa 4a", 5, "Klasa"],
    ["an emoji on the border", "Brawo 🎉!", 7, "Brawo "],
    ["a family joined from several emoji", "👨‍👩‍👧 razem", 7, ""],
    ["a letter with its accent apart", "zo\u0301\u0142w", 2, "z"],
  ])("cuts %s on whole characters", (_what, text, max, cut) => {
    expect(cutText(text, max)).toBe(cut);
  });
});

it("shortens a text after a word", () => {
  const text = "Prosimy o kapcie, fartuch i farby.";
  expect([34, 33, 20].map((max) => shortenText(text, max))).toEqual([
    text,
    "Prosimy o kapcie, fartuch i…",
    "Prosimy o kapcie…",
  ]);
});

it("reads a table by its own keys only", () => {
  const labels = { OPEN: "Otwarte" };
  expect(["OPEN", "constructor", "__proto__"].map((key) => ownEntry(labels, key))).toEqual([
    "Otwarte",
    undefined,
    undefined,
  ]);
});

it.each([
  ["Marta Poranek", "Marta", "MP"],
  ["anna maria nowak", "anna", "AM"],
  [" Urszula Paprotka · wychowawczyni 5a", "Urszula", "UP"],
  ["Zofia", "Zofia", "Z"],
  ["· TEST", "", ""],
  ["", "", ""],
])("%s is called %s and signs as %s", (name, first, initials) =>
  expect([firstName(name), nameInitials(name)]).toEqual([first, initials]),
);
