// biome-ignore-all lint/suspicious/noTemplateCurlyInString: the sources under test are texts.
import { expect, it } from "vitest";
import { findTexts } from "./findTexts";

/**
 * findTexts also returns texts that users don't see, marked as not shown. They are dropped here,
 * as are texts without a letter. The rest keep the order in which they were found.
 */
const shownIn = (source: string) =>
  findTexts("screen.tsx", source)
    .texts.filter(({ shown, text }) => shown && /\p{L}/u.test(text))
    .map(({ text }) => text);

// The sources are parsed but not run, so names such as `n` or `setError` need no declaration. A
// source with a syntax error yields no texts, so a row that expects an empty list must still
// parse. In the row with +, the sum splits into the pieces "Do ", " dodaj " and "!" around the
// values a and b, which gives "Do {p0} dodaj {p1}!".
it.each([
  ["text between tags, joined as it is rendered", "<p>\n  Dodaj\n  ocenę{x}</p>", ["Dodaj ocenę"]],
  ["entities", "<p>5&nbsp;lekcji &amp; przerwy</p>", ["5 lekcji & przerwy"]],
  ["a choice", '<b>{open ? "otwarte" : "nowe"}</b>', ["otwarte", "nowe"]],
  [
    "a template string, with its values numbered",
    "<b>{`Do ${a} dodaj ${b.c}`}</b>",
    ["Do {p0} dodaj {p1}"],
  ],
  [
    "texts and values joined with +",
    '<b>{"Do " + a + " dodaj " + (b + "!")}</b>',
    ["Do {p0} dodaj {p1}!"],
  ],
  [
    "labels of elements and components",
    '<A label="Start" icon="Star"><i title="Oceny" /></A>',
    ["Start", "Oceny"],
  ],
  [
    "tables of labels, not their codes",
    'const tabs = [{ id: "Start", label: "start" }, ["grades", "Oceny"]]; const labels = { A: "nowy" };',
    ["start", "Oceny", "nowy"],
  ],
  [
    "messages set and thrown",
    'setError("Brak"); throw new Error("Nieznana szkoła");',
    ["Brak", "Nieznana szkoła"],
  ],
  [
    "nouns of a count",
    '`${n} ${plural(n, "lekcja", "lekcje", "lekcji")}`',
    ["lekcja", "lekcje", "lekcji"],
  ],
  [
    "a table of nouns, and words on both sides of a number",
    'const workNouns = { quiz: ["test", "testy"] }; const since = ["ostatnie 7 dni", "7 dni"];',
    ["test", "testy", "ostatnie 7 dni"],
  ],
  [
    "the results of a function named like a label",
    'const title = () => { if (x) return "nowa"; return "a" + 1; }',
    ["nowa", "a{p0}"],
  ],
  [
    "nothing in event names, class names and links",
    'x.addEventListener("click", f); <a className="button wide" href="/oceny" />',
    [],
  ],
  [
    "nothing in comparisons and keys",
    'if (x === "Oceny" || a["Nowa klasa"]) { switch (x) { case "Start": } }',
    [],
  ],
  ["no messages for developers", 'throw new Error("useSchool outside the application")', []],
  [
    "nothing in elements that are not translated",
    '<b translate="no">Oceny <i title="Start">{`Nowa ${x}`}</i></b>',
    [],
  ],
  [
    "no text after an `untranslated:` comment",
    '// untranslated: stored as it is.\nsave("Nowa klasa");\nsay("Nowa");',
    ["Nowa"],
  ],
  [
    "nothing in types and imports",
    'import "Nowa klasa"; type A = "Nowa klasa"; const a = b as "Nowa";',
    [],
  ],
])("finds %s", (_what, source, texts) => expect(shownIn(source)).toEqual(texts));

// The number is the count of faults. "Zapisano {n} zmian" has words on both sides of a value, so
// it is one. In "Wersja {n}. Zapisano {m}" the full stop ends the sentence right after the value,
// so there is none. A preposition counts beside an element, but not between two plain values. In
// the last row, nothing stands between `${n}` and a value that contains a text.
it.each([
  ["a value in the middle", "<p>Zapisano {n} zmian</p>", 1],
  ["a value at the end, or between sentences", "<p>Wersja {n}. Zapisano {m}</p>", 0],
  ["an element in the middle", "<p>Wpisz <b>{pin}</b> poniżej</p>", 0],
  ["a value in text that is not translated", '<p translate="no">Jan {n} Kowalski</p>', 0],
  ["a preposition between elements", "<p><b>{a}</b> z <b>{b}</b></p>", 1],
  ["a preposition between numbers", "<p>{a} z {b}</p>", 0],
  ["a sentence in a sentence", "<p>{`Masz ${n ? `${n} zadań` : 0} dzisiaj`}</p>", 1],
  ["words that touch a value", '<p>{`Masz ${n}${x ? " zadań" : ""}`}</p>', 1],
])("counts the sentences that can't be translated: %s", (_what, source, faults) =>
  expect(findTexts("screen.tsx", source).faults).toHaveLength(faults),
);

it("returns the line on which a text begins", () => {
  const { texts } = findTexts("screen.tsx", "const a = 1;\n<p>\n  <b>{a}</b>\n  Oceny\n</p>");
  // Other texts found in the source don't affect this check.
  expect(texts).toContainEqual({ text: "Oceny", line: 4, shown: true });
});
