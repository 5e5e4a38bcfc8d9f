import { describe, expect, it } from "vitest";
import type { Role } from "../../core/school/roles";
import { recordKindKeys } from "../../journal/records/recordKindKeys";
import { english } from "./english";
import { normaliseCommandText, parseVoiceCommand } from "./parseVoiceCommand";

const names: Record<string, string> = { Oceny: "Grades", "Plan tygodnia": "Weekly timetable" };
const inEnglish = (polish: string) => names[polish] ?? polish;

const parse = (
  text: string,
  role: Role = "TEACHER",
  permissions: readonly string[] = recordKindKeys,
) => parseVoiceCommand(text, role, permissions);

it.each([
  ["  Znajdź   zadania! ", "znajdz zadania"],
  ["Łódź: don't", "lodz don t"],
])("normalises %j", (text, folded) => expect(normaliseCommandText(text)).toBe(folded));

it.each<[string, string, string | undefined, Role?]>([
  ["a Polish name", "pokaż oceny", "/app/grades"],
  ["an English name", "show homework", "/app/assignments"],
  ["the list of all modules", "Open all features", "/app/centrum"],
  ["a polite command", "Please open homework", "/app/assignments"],
  ['a word that only begins with "nie"', "Pokaż nieobecności", "/app/attendance"],
  ["a command that names two screens", "wyniki sprawdzianu online", "/app/exams"],
  ["the timetable without Polish letters", "otworz plan lekcji", "/app/planner"],
  ["the start screen", "Otwórz pulpit", "/app"],
  ["the school year for a parent", "pokaż świadectwa", "/app/school-years", "PARENT"],
  ["a module by its title", "otwórz dyżury", "/app/duties"],
  ["a module that is for pupils only", "Otwórz cyberbezpieczeństwo", undefined, "PARENT"],
  ["the same for a pupil", "Otwórz cyberbezpieczeństwo", "/app/safe", "STUDENT"],
  ["a quiz that a parent can't prepare", "przygotuj quiz", undefined, "PARENT"],
  ["no words", " 🎒! ", undefined],
])("%s: %j opens %s", (_what, text, path, role) => expect(parse(text, role)?.path).toBe(path));

it.each([
  "Nie otwieraj ocen",
  "Otwórz wiadomości i nie wysyłaj",
  "Wyślij wiadomość",
  "usuń zadania",
  "opublikuj oceny",
  "Don’t open grades",
  "delete homework",
  "find and send messages",
  `pokaż oceny${" a".repeat(750)}`,
])("opens nothing for %s", (text) => expect(parse(text)).toBeUndefined());

it("opens only screens that the user may see", () => {
  expect(parse("pokaż oceny", "TEACHER", ["lessons"])).toBeUndefined();
  expect(parse("Co mam dziś?", "TEACHER", ["lessons"])?.path).toBe("/app/planner");
  expect(parse("bank pytań", "PARENT")).toBeUndefined();
});

describe("a search", () => {
  it.each([
    ["znajdź Skowronek", "Skowronek"],
    ["find Skowronek", "Skowronek"],
    ["Look  for  Zażółć & co", "Zażółć & co"],
    ["szukaj a", undefined],
    ["szukaj", undefined],
  ])("%j looks for %j", (text, query) => {
    const command = parse(text);
    expect(command?.label).toBe(query && `Wyszukaj: ${query}`);
    expect(command?.path).toBe(query && `/app/szukaj?q=${encodeURIComponent(query)}`);
  });

  it("cuts a long search between characters, and accepts half an emoji", () => {
    const { label, path = "" } = parse(`znajdź ${"a".repeat(79)}${"🎒".repeat(50)}`) ?? {};
    expect(label).toBe(`Wyszukaj: ${"a".repeat(79)}`);
    expect(decodeURIComponent(path).slice("/app/szukaj?q=".length)).toBe(
      "a".repeat(79) + "🎒".repeat(40),
    );
    expect(parse("znajdź plecak \ud83c")?.path).toContain("plecak");
  });
});

it.each([
  ["Przygotuj kartkówkę dla klasy 4A z ułamków", "Kartkówka", "4a"],
  ["Przygotuj sprawdzian dla klas 7", "Sprawdzian", "7"],
  ["prepare a test for grade 12 c", "Sprawdzian", "12c"],
  ["stwórz zadanie domowe, klasa 5 z ułamków", "Praca domowa", "5"],
  ["Create a worksheet for class 123", "Karta pracy", ""],
  ["wygeneruj lekcję o najnowszych testach", "Scenariusz", ""],
])("%j prepares a form: %s, class %j", (chapter, type, className) => {
  expect(parse(chapter)).toEqual({
    label: `Przygotuj formularz: ${type}`,
    path: "/app/ai",
    kind: "prepare",
    draft: { chapter, type, className },
  });
});

it.each([
  ["Co mam dziś?", "/app/planner"],
  ["Otwórz zadania", "/app/assignments"],
  ["Otwórz codzienną naukę", "/app/practice"],
  ["Otwórz mój plan lekcji", "/app/planner"],
])("opens the same screen for the example %j in Polish and in English", (example, path) => {
  for (const role of ["TEACHER", "PARENT", "STUDENT"] as const) {
    for (const text of [example, english[example] ?? ""]) {
      expect(parseVoiceCommand(text, role, recordKindKeys, inEnglish)?.path, text).toBe(path);
    }
  }
});

it("finds a screen by its name in the user's language", () => {
  expect(parse("show grades"), "two modules match equally well").toBeUndefined();
  const command = parseVoiceCommand("show grades", "PARENT", recordKindKeys, inEnglish);
  expect(command).toEqual({ label: "Oceny", path: "/app/grades", kind: "navigate" });
});
