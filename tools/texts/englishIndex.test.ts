/*
 * Checks on the project's real sources which translations load with a few entry files. For each
 * entry, the index is followed through its imports and the Polish texts are gathered in a set,
 * which the table then searches. Rewording or moving a text named here can therefore fail a test.
 * The paths are relative, so the tests must run from the project's root.
 */
import { expect, it } from "vitest";
import { createEnglishIndex } from "./englishIndex";

/**
 * Shared by all walks, so that files read for one entry come from the cache for the next.
 */
const translationsOf = createEnglishIndex();

/**
 * The Polish texts whose English loads with an `import()` of the file. "service" stands for the
 * texts of the server's responses.
 */
function textsWith(file: string, texts = new Set<string>(), seen = new Set<string>()) {
  // A file is marked as seen before its imports are followed, so circular imports end here.
  if (seen.has(file)) return texts;
  seen.add(file);
  const { pairs, imports } = translationsOf(file);
  for (const { polish } of pairs) texts.add(polish);
  for (const one of imports) textsWith(one, texts, seen);
  return texts;
}

const frame = textsWith("src/frame/Application.tsx");
const gradebook = textsWith("src/journal/grades/GradebookPage.tsx");
const signIn = textsWith("src/sign-in/LoginPage.tsx");
const directorTemplates = textsWith("src/templates/library/dyrektor/templates.ts");
/**
 * This is not a .ts file, so the index gives it no imports and the walk ends after its own pairs.
 */
const responses = textsWith("service");
const templateTitle = "Decyzja odmawiająca zezwolenia na indywidualny program lub tok nauki";

it.each([
  ["a screen loads its own texts", gradebook, "Wpisz poprawę oceny", true],
  ["a screen loads the texts of its components", signIn, "Velta, przyjazny asystent nauki", true],
  ["a screen loads no texts of other screens", signIn, "Wpisz poprawę oceny", false],
  ["the frame loads the names of all modules", frame, "Dziennik ocen", true],
  ["the frame loads the words in the school's records", frame, "Sprawdzian", true],
  ["the frame loads no document templates", frame, templateTitle, false],
  ["the document templates load their own texts", directorTemplates, templateTitle, true],
  ["the server's responses need the names of missions", responses, "Lody z pralni", true],
  ["the server's responses need no hints of missions", responses, "Czy ktoś pytał uczniów?", false],
])("%s", (_rule, texts, polish, isThere) => expect(texts.has(polish)).toBe(isThere));
