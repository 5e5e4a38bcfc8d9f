import type { MaterialDraft } from "../../assistant/materialDraft";
import type { SchoolClass } from "../../core/school/bootstrap";

interface Known {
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
  known: Known,
): MaterialDraft {
  const chapter = text.trim();
  const found = findClass(chapter.toLowerCase(), known)?.name ?? known.defaultClass ?? "";
  return { type, chapter, className: found.toLowerCase() };
}

/** "4b" and "klasa4b" name a class; "klasy 7" and "w klasie 7" only name a level. */
function findClass(text: string, { classes, ownClassIds }: Known): SchoolClass | undefined {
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
