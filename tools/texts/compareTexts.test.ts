// biome-ignore-all lint/suspicious/noTemplateCurlyInString: the sources under test are texts.
import { expect, it } from "vitest";
import { compareTexts } from "./compareTexts";
import { findTexts } from "./findTexts";

/** Checks a screen with this source. Returns the lines of all problems. */
function problemsOf(source: string, english: Record<string, string>) {
  const pairs = Object.entries(english).map(([polish, english], index) => ({
    polish,
    english,
    file: "english.ts",
    line: index + 2,
  }));
  // The real findTexts reads the source, so these cases cover both steps. The name ends in .tsx so
  // that the parser accepts tags.
  const screen = { file: "screen.tsx", isScreen: true, ...findTexts("screen.tsx", source) };
  // The titles are dropped. A pair with two problems would appear twice, in the order in which
  // compareTexts lists its checks.
  return compareTexts([screen], pairs).flatMap(({ lines }) => lines);
}

// Columns: name, source, English by Polish text, expected lines. An empty list means no problem.
// If a part lacks English, the whole text is reported, not the part: without "lekcje" the line is
// "Oceny · {p0} lekcje".
it.each([
  ["a text without English", "<p>Oceny</p>", {}, ["screen.tsx:1  Oceny"]],
  [
    "English for a Polish text that no source contains",
    "<p />",
    { Oceny: "Grades" },
    ["english.ts:2  Oceny"],
  ],
  ["a pattern", "<p>{`Masz ${n} ocen`}</p>", { "Masz {p0} ocen": "You have {p0} grades" }, []],
  [
    "values that English lacks",
    "<p>{`Masz ${n} ocen`}</p>",
    { "Masz {p0} ocen": "You have grades" },
    ["english.ts:2  Masz {p0} ocen"],
  ],
  [
    "a pattern that would match anything",
    "<p>{`${a} z ${b}`}</p>",
    { "{p0} z {p1}": "{p0} of {p1}" },
    ["english.ts:2  {p0} z {p1}"],
  ],
  [
    "parts around a middle dot, and the noun after a number",
    "<p>{`Oceny · ${n} lekcje`}</p>",
    { Oceny: "Grades", lekcje: "lessons" },
    [],
  ],
  [
    "a separate English text for the number one",
    "<p>{`Oceny · ${n} pkt`}</p>",
    { Oceny: "Grades", pkt: "points", "1 pkt": "1 point" },
    [],
  ],
  [
    "a part that is missing",
    "<p>{`Oceny · ${n} lekcje`}</p>",
    { Oceny: "Grades" },
    ["screen.tsx:1  Oceny · {p0} lekcje"],
  ],
  [
    "a label inside a sentence",
    "<p>{`Brak: ${label.toLowerCase()}`}</p>; const label = 'Oceny';",
    { "Brak: {p0}": "No {p0}", Oceny: "Grades", oceny: "grades" },
    [],
  ],
  [
    "a word that British schools don't use",
    "<p>Uczniowie</p>",
    { Uczniowie: "Students" },
    ["english.ts:2  Uczniowie  → pupil"],
  ],
  ["names that need no translation", "<p>VovazEzozer · AI</p>", {}, []],
])("checks %s", (_what, source, english, problems) =>
  expect(problemsOf(source, english)).toEqual(problems),
);

// An object can't hold the same key twice, so problemsOf can't express this case and the pairs are
// built by hand.
it("reports a Polish text with two different English texts", () => {
  const pair = { polish: "Oceny", file: "a/english.ts", line: 2 };
  const pairs = [
    { ...pair, english: "Grades" },
    { ...pair, english: "Marks", file: "b/english.ts" },
  ];
  const screen = { file: "screen.tsx", isScreen: true, ...findTexts("screen.tsx", "<p>Oceny</p>") };
  // The first pair sets the expected English, so "Marks" is reported and "Grades" is not. The
  // screen contains "Oceny", so neither pair counts as unused.
  expect(compareTexts([screen], pairs).flatMap(({ lines }) => lines)).toEqual([
    "b/english.ts:2  Oceny",
  ]);
});
