import type { MaterialDraft } from "../../assistant/materialDraft";
import type { SchoolSubject } from "../../core/school/subjects";
import type { Material } from "../../journal/records/recordRules";
import type { LessonLabFormat } from "./lessonLabFormats";

export type LabStep = 1 | 2 | 3;

/** A teacher's idea for a material, as far as it is written. */
export interface LessonIdea {
  format: LessonLabFormat;
  step: LabStep;
  title: string;
  classId: string;
  subject: SchoolSubject;
  /** One text for each section of the format, in the same order. */
  texts: readonly string[];
  /** The answer key, which pupils never see. */
  key: string;
}

const isWritten = (text: string | undefined) => text !== undefined && text.trim() !== "";

/** Whether a change of format would delete texts. */
export const hasTexts = ({ texts }: LessonIdea) => texts.some(isWritten);

export const isBegun = (idea: LessonIdea) =>
  hasTexts(idea) || isWritten(idea.title) || isWritten(idea.key);

export const isComplete = ({ format, title, classId, texts }: LessonIdea) =>
  isWritten(title) &&
  classId !== "" &&
  format.sections.every((_, index) => isWritten(texts[index]));

type LabMaterial = Omit<Material, "sourceAttribution">;

/** The material that is saved in the teacher's library. */
export function materialOf({ format, title, subject, texts, key }: LessonIdea): LabMaterial {
  const sections = format.sections.map((heading, index) => `${heading}\n${texts[index] ?? ""}`);
  return {
    title: title.trim(),
    subject,
    type: format.type,
    level: "Standard",
    // The classroom board starts a new slide at a line of three hyphens.
    content: sections.join(format.id === "slides" ? "\n\n---\n\n" : "\n\n"),
    answerKey: key,
    // untranslated: it is saved on the server.
    teacherNotes: "Materiał autorski przygotowany w Pracowni lekcji VovazEzozer.",
    rubric: "",
    duration: 45,
    variant: "A",
    questions: [],
    aiGenerated: false,
  };
}

/** What the AI page needs to continue with the idea. */
export const aiDraftOf = ({ format, title }: LessonIdea, className = ""): MaterialDraft => ({
  type: format.type,
  // untranslated: the server reads it.
  chapter: title || `Przygotuj ${format.title.toLocaleLowerCase("pl")}`,
  className: className.toLocaleLowerCase("pl"),
});
