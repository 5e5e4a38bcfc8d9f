import { round } from "../../src/core/round";
import { dateNames } from "../../src/core/time/fastFormatter";
import { createTranslator } from "../../src/core/translation/createTranslator";

/**
 * Returns a function that translates the server's own Polish sentences into the request's language.
 */
export type ServerTranslator = (acceptLanguage: string | undefined) => (polish: string) => string;

export const wantsEnglish = (acceptLanguage: string | undefined) =>
  /^\s*en\b/i.test(acceptLanguage ?? "");

/** The keys of `english` are the Polish sentences. */
export function createServerTranslator(
  english: Readonly<Record<string, string>>,
): ServerTranslator {
  const polish = Object.fromEntries(Object.keys(english).map((text) => [text, text]));
  const toEnglish = createTranslator(polish, english);
  return (acceptLanguage) =>
    wantsEnglish(acceptLanguage) ? (text) => nameMonths(text, toEnglish(text)) : (text) => text;
}

const dayAlone = /^\d\d\.\d\d(\.\d{4}|–\d\d\.\d\d|, \d\d:\d\d)?$/;

/**
 * Polish sentences write a day as "24.12" or "24.12.2026", which reads as a number in English. A
 * text without a translation was written by a user and stays as it is, unless it is only a day.
 */
function nameMonths(polish: string, english: string): string {
  if (english === polish && !dayAlone.test(polish)) return polish;
  return english.replace(
    /\b([0-3]\d)\.(0[1-9]|1[0-2])(?:\.(\d{4}))?(?=$|–|[,.]( |$))/g,
    (_text, day, month, year = "") =>
      `${Number(day)} ${dateNames.en.shortMonths[Number(month) - 1]} ${year}`.trim(),
  );
}

/** Formats a number with this many decimals in the language of the request. */
export const decimalIn = (
  acceptLanguage: string | undefined,
  value: number,
  digits: number,
): string => {
  const text = round(value, digits).toFixed(digits);
  return wantsEnglish(acceptLanguage) ? text : text.replace(".", ",");
};
