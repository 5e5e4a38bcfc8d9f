/*
 * Checks how a lesson idea becomes a saved material, board slides and a draft for the AI page, and
 * when it counts as complete. The `idea` helper builds a complete homework idea, and each case
 * overrides only the fields it is about, so a failure points at those fields. Materials go through
 * the real `recordRules` and `splitIntoSlides`, so the tests also fail if the layout of the
 * content and the code that reads it drift apart.
 */
import { expect, it } from "vitest";
import { recordRules } from "../../journal/records/recordRules";
import { splitIntoSlides } from "../boards/splitIntoSlides";
import { aiDraftOf, isComplete, type LessonIdea, materialOf } from "./lessonIdea";
import { lessonLabFormats } from "./lessonLabFormats";

/**
 * An id that is not in the list gives the first format. The list's type guarantees that this
 * element exists, so callers get a format and never undefined; a mistyped id in a test therefore
 * shows up as the wrong headings or type, not as a crash.
 */
const formatOf = (id: string) =>
  lessonLabFormats.find((format) => format.id === id) ?? lessonLabFormats[0];

/**
 * With no argument the idea passes `isComplete`: it has a title, a class and one text for each
 * section. Tests of incomplete ideas rely on this, because the one field they override is then the
 * only possible cause of the result.
 */
const idea = (part: Partial<LessonIdea> = {}): LessonIdea => {
  // The format is settled before the texts because it decides how many there are: "home" needs
  // four and "slides" needs five.
  const format = part.format ?? formatOf("home");
  // The numbers start at 1 and follow the order of the sections, so a text that lands under the
  // wrong heading shows up in the expected content.
  const texts = format.sections.map((_, index) => `tekst ${index + 1}`);
  // `as const` keeps `step` as the literal 2 and `subject` as a literal string; without it they
  // would widen to number and string and no longer fit `LessonIdea`. The spaces around the title
  // are there for the trimming test.
  const rest = {
    step: 2,
    title: " Ułamki ",
    classId: "5a",
    subject: "Matematyka",
    key: "",
  } as const;
  // `part` is spread last so that its fields win over the defaults, including `texts`, which a
  // case may make shorter than the format's sections.
  return { format, texts, ...rest, ...part };
};

it("creates a valid material with a trimmed title", () => {
  const material = materialOf(idea({ key: "8 kostek" }));
  // `toMatchObject` compares only the fields listed here, so fixed values such as the duration are
  // left to the record rules. The expected content shows the layout: a heading, its text on the
  // next line, and a blank line before the next heading.
  expect(recordRules.materials.parse(material)).toMatchObject({
    title: "Ułamki",
    type: "Praca domowa",
    answerKey: "8 kostek",
    content:
      "Co ćwiczymy?\ntekst 1\n\nTwoje zadanie\ntekst 2\n\nOd czego możesz zacząć?\ntekst 3\n\nJak sprawdzisz swoją pracę?\ntekst 4",
  });
});

// Only the "slides" format puts a line of three hyphens between its sections, so its five sections
// give five slides, while the others are joined by blank lines and stay on one. The expected
// number is read from the sections, so a new slide heading needs no change here.
it.each(lessonLabFormats.map(({ id, sections }) => [id, id === "slides" ? sections.length : 1]))(
  "the format %s makes %i board slides",
  (id, slides) => {
    const { content } = materialOf(idea({ format: formatOf(id) }));
    expect(splitIntoSlides(content)).toHaveLength(slides);
  },
);

// The overrides are applied to the "home" format, which has four sections. With three texts the
// fourth is undefined, and "\n" is empty once trimmed, so both count as unwritten. The first case
// overrides nothing and proves that the default idea is complete, without which the false results
// would mean little.
it.each([
  ["has all texts", true, {}],
  ["has a blank title", false, { title: "  " }],
  ["has no class", false, { classId: "" }],
  ["has a blank section", false, { texts: ["a", "b", "\n", "d"] }],
  ["lacks a section", false, { texts: ["a", "b", "c"] }],
])("an idea that %s is complete: %s", (_case, complete, part) =>
  expect(isComplete(idea(part))).toBe(complete),
);

// An empty title is replaced by "Przygotuj" and the format's title in lower case, while a title of
// two spaces counts as given and is passed on untrimmed. A class name of undefined takes the
// default of an empty string, and "5A" becomes "5a". `%j` prints the title in quotes, so the blank
// ones can be told apart in the test names.
it.each([
  ["Ułamki w kuchni", "5A", { chapter: "Ułamki w kuchni", className: "5a" }],
  ["", undefined, { chapter: "Przygotuj zadanie domowe", className: "" }],
  ["  ", undefined, { chapter: "  ", className: "" }],
])("passes the title %j and the class %s to the AI page", (title, className, draft) =>
  expect(aiDraftOf(idea({ title }), className)).toEqual({ type: "Praca domowa", ...draft }),
);
