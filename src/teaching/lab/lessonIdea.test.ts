import { expect, it } from "vitest";
import { recordRules } from "../../journal/records/recordRules";
import { cutSlides } from "../boards/cutSlides";
import { draftOf, handOver, isComplete, type LessonIdea } from "./lessonIdea";
import { lessonLabFormats } from "./lessonLabFormats";

const formatOf = (id: string) =>
  lessonLabFormats.find((format) => format.id === id) ?? lessonLabFormats[0];

const idea = (part: Partial<LessonIdea> = {}): LessonIdea => {
  const format = part.format ?? formatOf("home");
  const texts = format.sections.map((_, index) => `tekst ${index + 1}`);
  const rest = {
    step: 2,
    title: " Ułamki ",
    classId: "5a",
    subject: "Matematyka",
    key: "",
  } as const;
  return { format, texts, ...rest, ...part };
};

it("writes a draft that the school keeps, its title trimmed", () => {
  const draft = draftOf(idea({ key: "8 kostek" }));
  expect(recordRules.materials.parse(draft)).toMatchObject({
    title: "Ułamki",
    type: "Praca domowa",
    answerKey: "8 kostek",
    content:
      "Co ćwiczymy?\ntekst 1\n\nTwoje zadanie\ntekst 2\n\nOd czego możesz zacząć?\ntekst 3\n\nJak sprawdzisz swoją pracę?\ntekst 4",
  });
});

it.each(lessonLabFormats.map(({ id, sections }) => [id, id === "slides" ? sections.length : 1]))(
  "%s becomes slides for the board: %i",
  (id, slides) => {
    const { content } = draftOf(idea({ format: formatOf(id) }));
    expect(cutSlides(content)).toHaveLength(slides);
  },
);

it.each([
  ["all is there", {}, true],
  ["a title of blanks", { title: "  " }, false],
  ["no class", { classId: "" }, false],
  ["a part of blanks", { texts: ["a", "b", "\n", "d"] }, false],
  ["a part never touched", { texts: ["a", "b", "c"] }, false],
])("can be checked: %s", (_case, part, complete) => expect(isComplete(idea(part))).toBe(complete));

it.each([
  ["Ułamki w kuchni", "5A", { chapter: "Ułamki w kuchni", className: "5a" }],
  ["", undefined, { chapter: "Przygotuj zadanie domowe", className: "" }],
  ["  ", undefined, { chapter: "  ", className: "" }],
])("hands %j of class %s over to the AI page", (title, className, draft) =>
  expect(handOver(idea({ title }), className)).toEqual({ type: "Praca domowa", ...draft }),
);
