import { expect, it } from "vitest";
import { maskRudeWords, screenReview } from "./screenReview";

it.each([
  ["praise", "W roku 2026 zamówiliśmy dostęp dla 5a, np. na lekcje.", []],
  ["harmless words that begin as rude ones", "Sukces! Sukienka, idiom, moronga i duplikat.", []],
  ["harmless words that hold a rude one", "Podsłuchuje pan Kokurewicz. A debilitating gown!", []],
  ["a rude word behind its prefix", "Wszystko popierdolone", ["PROFANITY"]],
  ["one that its ending hides", "Co za skurwiel", ["PROFANITY"]],
  ["one that is spelt wrong", "Jakiś hujowy żart", ["PROFANITY"]],
  ["a rude word with its accents", "To jest GÓWNO warte.", ["PROFANITY"]],
  ["a disguised one", "Kr3tyński kalendarz, kuuuurwa", ["PROFANITY"]],
  ["a link", "Więcej na szkola.edu.pl", ["LINK"]],
  ["an address, which is no link too", "Piszcie: ola@szkola.pl", ["EMAIL"]],
  ["phone numbers", "Tel. 600-100-482", ["PHONE"]],
  ["a number with its country", "+48 22 555 01 12", ["PHONE"]],
  ["shouting", "POLECAM KAŻDEJ SZKOLE W KRAJU", ["SHOUTING"]],
  [
    "repeated signs, but no sum of money",
    "Polecam!!!!! Warto każde 100000 zł",
    ["REPEATED_CHARACTERS"],
  ],
  ["length", "Dobre. ".repeat(220), ["TOO_LONG"]],
])("notices %s", (_what, body, flags) => {
  const review = { rating: 5, title: "Tytuł", body, displayName: "Anna", roleLabel: "" };
  expect(screenReview(review)).toEqual(flags);
});

it("notices what stands in a signature", () => {
  const review = { rating: 5, title: "Tytuł", body: "Dobrze działa.", roleLabel: "www.reklama.pl" };
  expect(screenReview({ ...review, displayName: "debil" })).toEqual(["PROFANITY", "LINK"]);
});

it("leaves one letter of a rude word, and all else", () => {
  expect(maskRudeWords("Ten kretyński, Kr3tyński kalendarz")).toBe(
    "Ten k********, K******** kalendarz",
  );
});
