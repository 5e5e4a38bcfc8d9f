import { currentLocale } from "../../core/locale/locale";

/** Returns "kl. 4–6" for class levels in ascending order. */
export function gradeRangeLabel(levels: readonly number[] = []): string {
  const [first] = levels;
  const last = levels.at(-1);
  if (first === undefined) return "";
  // untranslated: the translation of such a short word would also be applied inside other texts.
  const [one, several] = currentLocale() === "en" ? ["class", "classes"] : ["kl.", "kl."];
  return first === last ? `${one} ${first}` : `${several} ${first}–${last}`;
}
