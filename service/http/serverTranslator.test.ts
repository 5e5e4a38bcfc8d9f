import { expect, it } from "vitest";
import { createServerTranslator } from "./serverTranslator";

const toEnglish = createServerTranslator({ "otwarty do {p0}": "open until {p0}" })("en");

it.each([
  ["translates a day in a sentence", "otwarty do 24.12, 18:00", "open until 24 Dec, 18:00"],
  ["translates a day with its year", "24.12.2026", "24 Dec 2026"],
  ["translates both days of a range", "21.12–02.01", "21 Dec–2 Jan"],
  ["leaves a day in a user's text as it is", "Plan 24.12", "Plan 24.12"],
])("%s", (_what, polish, english) => expect(toEnglish(polish)).toBe(english));
