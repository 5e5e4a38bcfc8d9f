import type { VoiceDraft } from "../../assistant/voiceDraft";
import type { SchoolSubject } from "../../core/school/subjects";
import type { Material } from "../../journal/records/recordRules";
import type { LessonLabFormat } from "./lessonLabFormats";

export type LabStep = 1 | 2 | 3;

/** A material as its teacher has thought it out so far. */
export interface LessonIdea {
  format: LessonLabFormat;
  step: LabStep;
  title: string;
  classId: string;
  subject: SchoolSubject;
  /** By the position of the format's section. */
  texts: readonly string[];
  /** What pupils never see. */
  key: string;
}

const isWritten = (text: string | undefined) => text !== undefined && text.trim() !== "";

/** Whether a change of format would take anything away. */
export const hasTexts = ({ texts }: LessonIdea) => texts.some(isWritten);

export const isBegun = (idea: LessonIdea) =>
  hasTexts(idea) || isWritten(idea.title) || isWritten(idea.key);

export const isComplete = ({ format, title, classId, texts }: LessonIdea) =>
  isWritten(title) &&
  classId !== "" &&
  format.sections.every((_, index) => isWritten(texts[index]));

type LessonDraft = Omit<Material, "sourceAttribution">;

/** The private draft that the idea becomes. */
export function draftOf({ format, title, subject, texts, key }: LessonIdea): LessonDraft {
  const sections = format.sections.map((heading, index) => `${heading}\n${texts[index] ?? ""}`);
  return {
    title: title.trim(),
    subject,
    type: format.type,
    level: "Standard",
    // The board cuts slides at a line of three hyphens.
    content: sections.join(format.id === "slides" ? "\n\n---\n\n" : "\n\n"),
    answerKey: key,
    // untranslated: the school keeps it.
    teacherNotes: "Materiał autorski przygotowany w Pracowni lekcji VovazEzozer.",
    rubric: "",
    duration: 45,
    variant: "A",
    questions: [],
    aiGenerated: false,
  };
}

/** The same idea for the AI page to work out. */
export const handOver = ({ format, title }: LessonIdea, className = ""): VoiceDraft => ({
  type: format.type,
  // untranslated: the school's server reads it.
  chapter: title || `Przygotuj ${format.title.toLocaleLowerCase("pl")}`,
  className: className.toLocaleLowerCase("pl"),
});
