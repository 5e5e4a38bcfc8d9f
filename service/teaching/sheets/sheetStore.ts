import { leadershipRoles, teachingStaffRoles } from "../../../src/core/school/roles";
import type { SchoolSubject } from "../../../src/core/school/subjects";
import type { SheetCategory, SheetTask } from "../../../src/teaching/sheets/answerSheet";
import type { SheetReadState } from "../../../src/teaching/sheets/sheetAnswers";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { isInGradebook } from "../../journal/records/isInGradebook";
import { visibleTo } from "../../rights";
import type { StoredDocument } from "../../store/documents";
import type { Store } from "../../store/openStore";

export interface StoredSheet {
  classId: string;
  title: string;
  category: SheetCategory;
  subject: SchoolSubject;
  variant?: "A" | "B";
  /** Copies, so that later changes of the source don't affect what is printed. */
  tasks: SheetTask[];
  /**
   * False if the source is a teacher's material. Its text may have other questions than the
   * multiple-choice ones, and those are not on the sheet.
   */
  structured: boolean;
  /** The points for those other questions. */
  extraMax: number;
}

/** The result of one photo. Its `ownerId` is the id of the sheet. */
export interface StoredResult {
  /** The digest of the photo. The photo itself is not stored. */
  photoDigest: string;
  /** The marks that were read from the photo, by the number of the multiple-choice task. */
  marks: Record<string, { state: SheetReadState; scanned: readonly number[] }>;
  studentNumber: number | null;
  warnings: string[];
  /** The options that the teacher has chosen, by the number of the multiple-choice task. */
  corrections: Record<string, number[]>;
  /** The points that the teacher has given, by the number of the open task. */
  openPoints: Record<string, number | null>;
  /** Points for questions that are not on the sheet. */
  extraPoints: number | null;
  studentId: string;
  /**
   * The id of the grade, or empty. `withoutDeletedGrade` also empties it once the grade is deleted.
   */
  gradeId: string;
}

export type SheetDocument = StoredDocument<StoredSheet>;
export type ResultDocument = StoredDocument<StoredResult>;

export const sheetsIn = (store: Store) => store.collection<StoredSheet>("answerSheets");
export const resultsIn = (store: Store) => store.collection<StoredResult>("sheetResults");

/** The sheets of classes that the teacher may see. */
export function visibleSheets(call: Call): SheetDocument[] {
  call.allow(teachingStaffRoles);
  const visible = visibleTo(call.store, call.user);
  return sheetsIn(call.store)
    .list(call.school.id)
    .filter(({ data }) => visible.hasClass(data.classId));
}

export function findAnswerSheet(call: Call, id: string): SheetDocument {
  call.allow(teachingStaffRoles);
  const sheet = sheetsIn(call.store).find(call.school.id, id);
  if (!sheet || !visibleTo(call.store, call.user).hasClass(sheet.data.classId)) {
    throw Refusal.notFound("Nie ma takiej karty odpowiedzi. Wybierz ją z listy.");
  }
  return sheet;
}

export function findResult(call: Call, id: string): ResultDocument {
  const result = resultsIn(call.store).find(call.school.id, id);
  if (!result) throw Refusal.notFound();
  return withoutDeletedGrade(call)(result);
}

/** Results without a grade come first. Within both groups, the newest comes first. */
export const resultsOf = (call: Call, sheetId: string): ResultDocument[] =>
  resultsIn(call.store)
    .list(call.school.id, sheetId)
    .map(withoutDeletedGrade(call))
    .toSorted((one, other) => Number(one.data.gradeId !== "") - Number(other.data.gradeId !== ""));

const withoutDeletedGrade =
  ({ store, school }: Call) =>
  (result: ResultDocument): ResultDocument => {
    const { gradeId } = result.data;
    if (!gradeId || isInGradebook(store, school.id, gradeId)) return result;
    return { ...result, data: { ...result.data, gradeId: "" } };
  };

export const mayGrade = ({ user }: Call, sheet: SheetDocument): boolean =>
  sheet.ownerId === user.id || leadershipRoles.includes(user.role);
