import type { MaterialDraft } from "../../assistant/materialDraft";
import type { SchoolClass } from "../../core/school/bootstrap";

interface KnownClasses {
  /** All classes that the teacher may see. */
  classes: readonly SchoolClass[];
  /** The IDs of the classes that they teach. */
  ownClassIds: readonly string[];
  /** The name of the class to use if the text names none. */
  defaultClass?: string;
}

/** The draft for the AI page: the teacher's text, and the class that it is about. */
export function lessonDraft(
  type: MaterialDraft["type"],
  text: string,
  known: KnownClasses,
): MaterialDraft {
  const chapter = text.trim();
  const found = findClass(chapter.toLowerCase(), known)?.name ?? known.defaultClass ?? "";
  return { type, chapter, className: found.toLowerCase() };
}

/**
 * Finds the class that the text names, such as "4b" or "klasa4b". If the text only names a level,
 * such as "klasy 7", returns a class of this level that the teacher teaches.
 */
function findClass(text: string, { classes, ownClassIds }: KnownClasses): SchoolClass | undefined {
  const named = classes.find(({ name }) => {
    const literal = name.toLowerCase().replace(/[.*+?^${}()|[\]\\]/g, "\\$&");
    return new RegExp(`(?<![\\p{L}\\p{N}])(klasa\\s*)?${literal}(?![\\p{L}\\p{N}])`, "u").test(
      text,
    );
  });
  if (named) return named;
  const level = Number(text.match(/klas[aiey]{0,2}\s*(\d{1,2})(?![\p{L}\p{N}])/u)?.[1]);
  return classes.find(({ id, grade }) => grade === level && ownClassIds.includes(id));
}
