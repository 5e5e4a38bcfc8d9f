import { afterEach, describe, expect, it, vi } from "vitest";
import { rememberLocale } from "../locale/locale";
import { cutText, shortenText } from "./cutText";
import { formatNumber, withDecimalSign } from "./formatNumber";
import { ownEntry } from "./ownEntry";
import { firstName, nameInitials, surname } from "./personName";
import { plural } from "./plural";

vi.stubGlobal("document", { documentElement: {} });
afterEach(() => rememberLocale("pl"));

it("uses the decimal sign of the current language", () => {
  const figures = () => [79.1, "5.00", 100].map(withDecimalSign);
  expect(figures()).toEqual(["79,1", "5,00", "100"]);
  rememberLocale("en");
  expect(figures()).toEqual(["79.1", "5.00", "100"]);
});

it("formats numbers as the browser does, except that zero has no sign", () => {
  const numbers = [0, 0.05, 1.005, 2.5, 999.95, 1234, 12345.678, 1234567, -0.06, -12345.5, 1e-9];
  for (const [locale, tag] of [
    ["pl", "pl-PL"],
    ["en", "en-GB"],
  ] as const) {
    rememberLocale(locale);
    for (const digits of [0, 1, 2]) {
      const browser = new Intl.NumberFormat(tag, { maximumFractionDigits: digits });
      const written = numbers.map((number) => formatNumber(number, digits));
      expect(written).toEqual(numbers.map((number) => browser.format(number).replace(/^-0$/, "0")));
    }
  }
  expect(formatNumber(-0.004, 2)).toBe("0");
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
    ["an emoji at the limit", "Brawo 🎉!", 7, "Brawo "],
    ["one emoji made of several", "👨‍👩‍👧 razem", 7, ""],
    ["a letter with a separate accent", "zo\u0301\u0142w", 2, "z"],
  ])("never splits a character: %s", (_what, text, max, cut) => {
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

it("finds no inherited keys in a table", () => {
  const labels = { OPEN: "Otwarte" };
  expect(["OPEN", "constructor", "__proto__"].map((key) => ownEntry(labels, key))).toEqual([
    "Otwarte",
    undefined,
    undefined,
  ]);
});

it.each([
  ["Marta Poranek", "Marta", "MP", "Poranek"],
  ["anna maria nowak", "anna", "AM", "nowak"],
  [" Urszula Paprotka · wychowawczyni 5a", "Urszula", "UP", "Paprotka"],
  ["Zofia", "Zofia", "Z", "Zofia"],
  ["· TEST", "", "", ""],
  ["", "", "", ""],
])("%s has the first name %s, the initials %s and the surname %s", (name, ...parts) =>
  expect([firstName(name), nameInitials(name), surname(name)]).toEqual(parts),
);
