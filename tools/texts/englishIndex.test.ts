import { expect, it } from "vitest";
import { createEnglishIndex } from "./englishIndex";

const partOf = createEnglishIndex();

/** The Polish texts whose English loads with an `import()` of the file. */
function textsWith(file: string, texts = new Set<string>(), seen = new Set<string>()) {
  if (seen.has(file)) return texts;
  seen.add(file);
  const { pairs, imports } = partOf(file);
  for (const { polish } of pairs) texts.add(polish);
  for (const one of imports) textsWith(one, texts, seen);
  return texts;
}

const frame = textsWith("src/frame/Application.tsx");
const gradebook = textsWith("src/journal/grades/GradebookPage.tsx");
const signIn = textsWith("src/sign-in/LoginPage.tsx");
const orders = textsWith("src/templates/library/dyrektor/templates.ts");
const answers = textsWith("service");
const order = "Decyzja odmawiająca zezwolenia na indywidualny program lub tok nauki";

it.each([
  ["a screen brings its own", gradebook, "Wpisz poprawę oceny", true],
  ["and those of the pieces that it is made of", signIn, "Velta, przyjazny asystent nauki", true],
  ["but none of other screens", signIn, "Wpisz poprawę oceny", false],
  ["the frame brings the names of all modules", frame, "Dziennik ocen", true],
  ["and what the school's records hold", frame, "Sprawdzian", true],
  ["but no library", frame, order, false],
  ["which brings its own", orders, order, true],
  ["the school's answers bring the names of its missions", answers, "Lody z pralni", true],
  ["but none of their hints", answers, "Czy ktoś pytał uczniów?", false],
])("%s", (_rule, texts, polish, isThere) => expect(texts.has(polish)).toBe(isThere));
