import type { Operation } from "../../core/loading/WriteRunner";
import type { Bootstrap } from "../../core/school/bootstrap";
import { workMinutes } from "../../core/school/workMinutes";
import { cutText } from "../../core/text/cutText";
import type { Material } from "../../journal/records/recordRules";
import type { AiGenerationRequest, GeneratedMaterial } from "../generation/materialGeneration";
import type { AssistantChatResult } from "../protocol/readAssistantStream";

/** `complete`: a stored draft with its key. `note`: a conversation that gives the pupils' sheet alone. */
export type CopilotMode = "complete" | "note";

/** What the teacher asks for. */
export interface CopilotBrief extends Pick<Material, "type" | "subject" | "level"> {
  mode: CopilotMode;
  topic: string;
  classId: string;
  /** As typed: a number that is being written may be none yet. */
  count: string;
  minutes: string;
  objectives: string;
  accessibility: string;
}

/** What the teacher makes of it. */
export type CopilotSheet = Pick<
  Material,
  "title" | "content" | "answerKey" | "rubric" | "teacherNotes" | "questions"
>;

/** All that the panel would lose with its page. */
export interface CopilotWork {
  brief: CopilotBrief;
  /** The words of the brief that something has been made of. */
  used: string;
  sheet: CopilotSheet;
  /** The sheet as it would be found again elsewhere. */
  known: CopilotSheet;
  /** What a proposal brought, for all that the editor does not show; none of a teacher's own sheet. */
  proposed?: Partial<Material>;
  /** The proposal's place among the materials. */
  stored?: { id: string; version: number };
  /** A package whose outcome is not known yet. */
  pending?: AiGenerationRequest;
  /** The answer of the last consultation, to be rated. */
  reply?: AssistantChatResult;
  rating?: 1 | -1;
  /** The answer to a save was lost: whatever is sent next belongs to the same material. */
  lostSave?: Operation;
}

export const emptySheet: CopilotSheet = {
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

/** What the teacher has written into the brief. */
export const wordsOf = ({ topic, objectives, accessibility }: CopilotBrief) =>
  [topic, objectives, accessibility].join("\n").trim();

export const isEdited = ({ sheet, known }: CopilotWork) =>
  JSON.stringify(sheet) !== JSON.stringify(known);

const within = (typed: string, least: number, most: number) =>
  Math.min(most, Math.max(least, Math.round(Number(typed)) || 0));

/** The numbers as the school takes them. */
export const measuresOf = ({ count, minutes }: Pick<CopilotBrief, "count" | "minutes">) => ({
  count: within(count, 1, 12),
  minutes: within(minutes, workMinutes.min, workMinutes.max),
});

export function requestFor(brief: CopilotBrief): AiGenerationRequest {
  const { classId, subject, type, topic, objectives, accessibility, level } = brief;
  const { count, minutes } = measuresOf(brief);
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
  const { count, minutes } = measuresOf(brief);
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

/** The work after a package has come. */
export function withPackage(
  { brief }: CopilotWork,
  { id, version = 1, classId, data }: GeneratedMaterial,
): Partial<CopilotWork> {
  const { title, content, answerKey = "", rubric = "", teacherNotes = "", questions = [] } = data;
  const { type, subject, level, duration } = data;
  const sheet = { title, content, answerKey, rubric, teacherNotes, questions };
  return {
    brief: {
      ...brief,
      ...{ type, subject, level },
      classId: classId || brief.classId,
      minutes: String(duration),
    },
    sheet,
    known: sheet,
    proposed: data,
    stored: { id, version },
    pending: undefined,
  };
}

/** The work after a consultation: nothing of it is kept anywhere yet. */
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

/** The material to be kept. What the editor does not show stays as the proposal brought it. */
export function materialOf({ brief, sheet, proposed }: CopilotWork): Partial<Material> {
  const { subject, type, level } = brief;
  const aiGenerated = proposed?.aiGenerated ?? false;
  return {
    ...proposed,
    ...sheet,
    ...{ subject, type, level, aiGenerated },
    title: sheet.title.trim(),
    content: sheet.content.trim(),
    // untranslated: the school keeps it.
    teacherNotes: sheet.teacherNotes.trim()
      ? sheet.teacherNotes
      : aiGenerated
        ? "Propozycja asystenta Tavenor, sprawdzona i opracowana przez nauczyciela."
        : "Materiał autorski nauczyciela.",
    duration: measuresOf(brief).minutes,
    variant: "A",
  };
}
