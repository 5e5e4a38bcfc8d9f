import type { Material } from "../../journal/records/recordRules";
import type { SchoolRecord } from "../../journal/records/schoolRecord";
import { answerLetters } from "../exams/scoreRules";
import { MAX_CLOSED_QUESTIONS, type SheetCategory } from "./answerSheet";
import { typedNumber } from "./typedNumber";

/** A set of questions from which an answer sheet can be created. */
export interface SheetSetSummary {
  id: string;
  title: string;
  subject?: string;
  type?: string;
  level?: string;
  questionCount: number;
  /** The number of questions that go on the sheet. */
  closedCount?: number;
  printable: boolean;
  /** Only for ready sets: changes whenever the content changes. */
  digest?: string;
  /** Only for the teacher's own materials. */
  version?: number;
}

export interface SheetSetPage {
  items: SheetSetSummary[];
  page?: number;
  pages?: number;
}

/**
 * The API path for the ready sets that match a search and the grade of a class, if it is valid. On
 * the screen, `library` is "Gotowe zestawy", and `bank` is "Bank kartkówek i sprawdzianów".
 */
export function setsPath(source: "library" | "bank", query: string, grade?: number): string {
  const filters = new URLSearchParams({ source: source.toUpperCase() });
  const text = query.trim();
  if (text) filters.set("q", text);
  if (grade && Number.isInteger(grade) && grade >= 1 && grade <= 13) {
    filters.set("grade", String(grade));
  }
  return `/paper/sets?${filters}`;
}

/** Appends the next page. It may repeat some sets if others were added meanwhile. */
export const joinSets = (
  shown: readonly SheetSetSummary[],
  next: readonly SheetSetSummary[],
): SheetSetSummary[] => {
  const ids = new Set(shown.map(({ id }) => id));
  return [...shown, ...next.filter(({ id }) => !ids.has(id))];
};

/** The materials with closed questions that may be given to a class, as sets. */
export const materialSets = (
  records: readonly SchoolRecord<Material>[],
  classId: string,
): SheetSetSummary[] =>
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
        printable: questions.length <= MAX_CLOSED_QUESTIONS && fits,
      };
    });

/** Why a set can't be printed on a sheet, and what the teacher can do. */
export function whyNotPrintable({ printable, closedCount }: SheetSetSummary): string {
  if (printable) return "";
  if (closedCount === 0) {
    return "Ten zestaw nie ma zadań zamkniętych — wydrukuj go jako zwykły materiał.";
  }
  return (closedCount ?? 0) > MAX_CLOSED_QUESTIONS
    ? "Ten zestaw ma ponad 40 zadań zamkniętych — podziel go na dwie części."
    : "Ten zestaw ma pytania z 6 odpowiedziami — użyj wersji online albo wydruku bez karty.";
}

interface SheetInput {
  classId: string;
  title: string;
  category: SheetCategory;
  variant: string;
  /** As typed: points for questions of a material that are not on the sheet. */
  extraPoints: string;
}

/** The body of the request that creates a sheet from a set. */
export function sheetRequest(
  source: "library" | "bank" | "material",
  { id, digest, version }: SheetSetSummary,
  { classId, title, category, variant, extraPoints }: SheetInput,
) {
  const isMaterial = source === "material";
  return {
    classId,
    ...(title.trim() && { title: title.trim() }),
    category,
    source: isMaterial ? { kind: source, id, version } : { kind: source, id, variant, digest },
    // A text that is not a number is sent as null, and the server's error tells the user what to
    // type.
    ...(isMaterial && extraPoints.trim() && { extraMaxPoints: typedNumber(extraPoints) }),
  };
}
