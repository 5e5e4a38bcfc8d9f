import { currentLocale } from "../../core/locale/locale";

/** "kl. 4–6" for class levels, which rise. */
export function gradeRangeLabel(levels: readonly number[] = []): string {
  const [first] = levels;
  const last = levels.at(-1);
  if (first === undefined) return "";
  // untranslated: so short a word would be found in other texts, too.
  const [one, several] = currentLocale() === "en" ? ["class", "classes"] : ["kl.", "kl."];
  return first === last ? `${one} ${first}` : `${several} ${first}–${last}`;
}
