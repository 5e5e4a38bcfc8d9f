import { currentLocale } from "../../core/locale/locale";

/** "kl. 4–6" for class levels, which rise. */
export function gradeRangeLabel(levels: readonly number[] = []): string {
  const [first] = levels;
  const last = levels.at(-1);
  if (first === undefined) return "";
  // untranslated: so short a word would be found in other texts, too.
  const word = currentLocale() === "en" ? "cl." : "kl.";
  return first === last ? `${word} ${first}` : `${word} ${first}–${last}`;
}
