import type { Operation } from "../../core/loading/WriteRunner";
import type { Bootstrap } from "../../core/school/bootstrap";
import { workMinutes } from "../../core/school/workMinutes";
import { cutText } from "../../core/text/cutText";
import type { Material } from "../../journal/records/recordRules";
import type { MaterialRecord } from "../../teaching/MaterialRecord";
import type { AiGenerationRequest } from "../generation/materialGeneration";
import type { AssistantChatResult } from "../protocol/readAssistantStream";

/**
 * - `complete`: a package, which the server saves as a draft with an answer key.
 * - `note`: a consultation, in which the assistant writes only the pupils' text.
 */
type CopilotMode = "complete" | "note";

/** The teacher's description of the material. */
export interface CopilotBrief extends Pick<Material, "type" | "subject" | "level"> {
  mode: CopilotMode;
  topic: string;
  classId: string;
  /** As typed: may not be a valid number yet. */
  count: string;
  minutes: string;
  objectives: string;
  accessibility: string;
}

/** The text as the teacher edits it. */
export type CopilotSheet = Pick<
  Material,
  "title" | "content" | "answerKey" | "rubric" | "teacherNotes" | "questions"
>;

/** Everything that would be lost when the page closes. */
export interface CopilotWork {
  brief: CopilotBrief;
  /**
   * The typed text of the brief when a proposal was last prepared or saved. Stored by this name in
   * open tabs, like `known`.
   */
  used: string;
  sheet: CopilotSheet;
  /** The sheet as the server has it; empty if it was never saved. */
  known: CopilotSheet;
  /**
   * The proposal's data, for the fields that the editor does not show; undefined for a teacher's
   * own text.
   */
  proposed?: Partial<Material>;
  /** The saved material. */
  stored?: { id: string; version: number };
  /** A package request whose result is still unknown. */
  pending?: AiGenerationRequest;
  /** The latest reply of a consultation, for the rating. */
  reply?: AssistantChatResult;
  rating?: 1 | -1;
  /** A save whose response was lost. The next save repeats it first. */
  lostSave?: Operation;
}

const emptySheet: CopilotSheet = {
  title: "",
  content: "",
  answerKey: "",
  rubric: "",
  teacherNotes: "",
  questions: [],
};

export const newWork = (classId: string): CopilotWork => ({
  brief: {
    mode: "complete",
    type: "Kartkówka",
    topic: "",
    classId,
    subject: "Matematyka",
    count: "5",
    minutes: "15",
    level: "Standard",
    objectives: "",
    accessibility: "",
  },
  used: "",
  sheet: emptySheet,
  known: emptySheet,
});

/** The text that the teacher has typed into the brief. */
export const briefText = ({ topic, objectives, accessibility }: CopilotBrief) =>
  [topic, objectives, accessibility].join("\n").trim();

export const isEdited = ({ sheet, known }: CopilotWork) =>
  JSON.stringify(sheet) !== JSON.stringify(known);

const clamp = (typed: string, min: number, max: number) =>
  Math.min(max, Math.max(min, Math.round(Number(typed)) || 0));

/** The numbers within the limits that the server accepts. */
export const numbersOf = ({ count, minutes }: Pick<CopilotBrief, "count" | "minutes">) => ({
  count: clamp(count, 1, 12),
  minutes: clamp(minutes, workMinutes.min, workMinutes.max),
});

export function requestFor(brief: CopilotBrief): AiGenerationRequest {
  const { classId, subject, type, topic, objectives, accessibility, level } = brief;
  const { count, minutes } = numbersOf(brief);
  return {
    requestId: crypto.randomUUID(),
    classId,
    subject,
    type,
    chapter: topic.trim(),
    objectives,
    accessibility,
    duration: minutes,
    questionCount: count,
    level,
    variant: "A",
    sourceIds: [],
  };
}

/** untranslated: the assistant reads it. */
export function consultationPrompt(
  brief: CopilotBrief,
  classes: Pick<Bootstrap, "classes">["classes"],
): string {
  const { type, subject, classId, level, topic } = brief;
  const { count, minutes } = numbersOf(brief);
  const grade = classes.find(({ id }) => id === classId)?.grade ?? "";
  return [
    "Pomóż mi jako nauczycielowi przygotować oryginalny materiał do samodzielnego sprawdzenia.",
    `Format: ${type}.`,
    `Przedmiot: ${subject}.`,
    `Poziom klasy: ${grade}.`,
    `Czas: ${minutes} minut.`,
    `Liczba zadań/etapów: ${count}.`,
    `Trudność: ${level}.`,
    `Temat i moje wskazówki: ${topic.trim()}.`,
    "Przygotuj tylko treść do arkusza UCZNIA: ponumerowane polecenia, punktację i miejsce na własne rozwiązania. Bez odpowiedzi, bez klucza, bez danych osobowych, bez deklaracji certyfikacji. Dla scenariusza opisz cele, kolejne etapy i aktywność offline. Nie publikuj, nie oceniaj uczniów. Odpowiedz po polsku, zwięźle. Nauczyciel sprawdzi poprawność i osobno uzupełni klucz.",
  ].join(" ");
}

/** What changes in the work once a package has arrived. */
export function withPackage(
  { brief }: CopilotWork,
  { id, version = 1, classId, data }: MaterialRecord,
): Partial<CopilotWork> {
  const { title, content, answerKey = "", rubric = "", teacherNotes = "", questions = [] } = data;
  const { type, subject, level, duration } = data;
  const sheet = { title, content, answerKey, rubric, teacherNotes, questions };
  return {
    brief: {
      ...brief,
      type,
      subject,
      level,
      classId: classId || brief.classId,
      minutes: String(duration),
    },
    sheet,
    known: sheet,
    proposed: { ...data, aiGenerated: true },
    stored: { id, version },
    pending: undefined,
  };
}

/** What changes in the work after a consultation, whose reply is not saved yet. */
export const withConsultation = (
  { brief }: CopilotWork,
  reply: AssistantChatResult,
): Partial<CopilotWork> => ({
  sheet: {
    ...emptySheet,
    title: `${brief.type}: ${cutText(brief.topic.trim(), 150)}`,
    content: reply.text,
  },
  known: emptySheet,
  proposed: { aiGenerated: true },
  stored: undefined,
  reply,
});

/** The material to save. Fields that the editor does not show keep the proposal's values. */
export function materialOf({ brief, sheet, proposed }: CopilotWork): Partial<Material> {
  const { subject, type, level } = brief;
  const aiGenerated = proposed?.aiGenerated ?? false;
  return {
    ...proposed,
    ...sheet,
    subject,
    type,
    level,
    aiGenerated,
    title: sheet.title.trim(),
    content: sheet.content.trim(),
    // untranslated: stored on the server.
    teacherNotes: sheet.teacherNotes.trim()
      ? sheet.teacherNotes
      : aiGenerated
        ? "Propozycja asystenta Tavenor, sprawdzona i opracowana przez nauczyciela."
        : "Materiał autorski nauczyciela.",
    duration: numbersOf(brief).minutes,
    variant: "A",
  };
}
