import { expect, it } from "vitest";
import { findReviewFlags, maskRudeWords } from "./reviewFilter";

it.each([
  ["nothing in praise", "W roku 2026 zamówiliśmy dostęp dla 5a, np. na lekcje.", []],
  [
    "nothing in words that only begin like rude ones",
    "Sukces! Sukienka, idiom, moronga i duplikat.",
    [],
  ],
  [
    "nothing in words that contain a rude one",
    "Podsłuchuje pan Kokurewicz. A debilitating gown!",
    [],
  ],
  ["a rude word with a prefix", "Wszystko popierdolone", ["PROFANITY"]],
  ["a rude word with an ending", "Co za skurwiel", ["PROFANITY"]],
  ["a misspelt rude word", "Jakiś hujowy żart", ["PROFANITY"]],
  ["a rude word with its accents", "To jest GÓWNO warte.", ["PROFANITY"]],
  ["a disguised rude word", "Kr3tyński kalendarz, kuuuurwa", ["PROFANITY"]],
  ["a link", "Więcej na szkola.edu.pl", ["LINK"]],
  ["an e-mail address, but not as a link", "Piszcie: ola@szkola.pl", ["EMAIL"]],
  ["phone numbers", "Tel. 600-100-482", ["PHONE"]],
  ["a phone number with the country code", "+48 22 555 01 12", ["PHONE"]],
  ["shouting", "POLECAM KAŻDEJ SZKOLE W KRAJU", ["SHOUTING"]],
  [
    "repeated characters, but not in a sum of money",
    "Polecam!!!!! Warto każde 100000 zł",
    ["REPEATED_CHARACTERS"],
  ],
  ["a long text", "Dobre. ".repeat(220), ["TOO_LONG"]],
])("finds %s", (_what, body, flags) => {
  const review = { rating: 5, title: "Tytuł", body, displayName: "Anna", roleLabel: "" };
  expect(findReviewFlags(review)).toEqual(flags);
});

it("also checks the signature", () => {
  const review = { rating: 5, title: "Tytuł", body: "Dobrze działa.", roleLabel: "www.reklama.pl" };
  expect(findReviewFlags({ ...review, displayName: "debil" })).toEqual(["PROFANITY", "LINK"]);
});

it("masks all letters of a rude word except the first", () => {
  expect(maskRudeWords("Ten kretyński, Kr3tyński kalendarz")).toBe(
    "Ten k********, K******** kalendarz",
  );
});
