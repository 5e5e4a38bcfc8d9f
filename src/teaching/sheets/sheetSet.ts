import type { Material } from "../../journal/records/recordRules";
import type { SchoolRecord } from "../../journal/records/schoolRecord";
import { answerLetters } from "../exams/scoreRules";
import { MOST_CLOSED_TASKS, type SheetCategory } from "./answerSheet";
import { typedNumber } from "./typedNumber";

/** What an answer sheet can be made of. */
export interface SheetSet {
  id: string;
  title: string;
  subject?: string;
  type?: string;
  level?: string;
  questionCount: number;
  /** The tasks that go onto the sheet. */
  closedCount?: number;
  printable: boolean;
  /** Of a ready set: tells one state of its content from another. */
  digest?: string;
  /** Of an own material. */
  version?: number;
}

export interface SheetSetPage {
  items: SheetSet[];
  page?: number;
  pages?: number;
}

/** The address of the ready sets that fit a search and a class of a level from 1 to 13. */
export function setsPath(source: "library" | "bank", query: string, level?: number): string {
  const filters = new URLSearchParams({ source: source.toUpperCase() });
  const text = query.trim();
  if (text) filters.set("q", text);
  if (level && Number.isInteger(level) && level >= 1 && level <= 13) {
    filters.set("grade", String(level));
  }
  return `/paper/sets?${filters}`;
}

/** A further page after those shown; pages may overlap when sets were added meanwhile. */
export const joinSets = (shown: readonly SheetSet[], next: readonly SheetSet[]): SheetSet[] => {
  const ids = new Set(shown.map(({ id }) => id));
  return [...shown, ...next.filter(({ id }) => !ids.has(id))];
};

/** The materials with closed questions that a class may get, as sets. */
export const materialSets = (
  records: readonly SchoolRecord<Material>[],
  classId: string,
): SheetSet[] =>
  records
    .filter(({ data, ...record }) => {
      const isOffered = !record.classId || record.classId === classId;
      return isOffered && data.questions.length > 0;
    })
    .map(({ id, version, data }) => {
      const { title, subject, type, level, questions } = data;
      const fits = questions.every(({ options }) => options.length <= answerLetters.length);
      return {
        id,
        version,
        title,
        subject,
        type,
        level,
        questionCount: questions.length,
        closedCount: questions.length,
        printable: questions.length <= MOST_CLOSED_TASKS && fits,
      };
    });

/** Why a set can't go onto a sheet, and what helps. */
export function whyNotPrintable({ printable, closedCount }: SheetSet): string {
  if (printable) return "";
  if (closedCount === 0) {
    return "Ten zestaw nie ma zadań zamkniętych — wydrukuj go jako zwykły materiał.";
  }
  return (closedCount ?? 0) > MOST_CLOSED_TASKS
    ? "Ten zestaw ma ponad 40 zadań zamkniętych — podziel go na dwie części."
    : "Ten zestaw ma pytania z 6 odpowiedziami — użyj wersji online albo wydruku bez karty.";
}

interface WrittenSheet {
  classId: string;
  title: string;
  category: SheetCategory;
  variant: string;
  /** As typed: points of a material's tasks that are not on the sheet. */
  extraPoints: string;
}

/** What makes a sheet of a set. */
export function sheetRequest(
  source: "library" | "bank" | "material",
  { id, digest, version }: SheetSet,
  { classId, title, category, variant, extraPoints }: WrittenSheet,
) {
  const isMaterial = source === "material";
  return {
    classId,
    ...(title.trim() && { title: title.trim() }),
    category,
    source: isMaterial ? { kind: source, id, version } : { kind: source, id, variant, digest },
    // What is no number goes as null, and the school says what to write.
    ...(isMaterial && extraPoints.trim() && { extraMaxPoints: typedNumber(extraPoints) }),
  };
}
