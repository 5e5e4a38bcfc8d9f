import {
  type ClassificationEntry,
  type ClassificationStatement,
  type ClassificationSubject,
  classificationResultText,
  type GradingMode,
  type StatementPupil,
} from "./classificationStatement";

export interface SheetPlace {
  pupil: StatementPupil;
  subject: ClassificationSubject;
  entry?: ClassificationEntry;
}

interface SheetCell {
  state: "none" | "draft" | "confirmed";
  text: string;
  status: string;
}

/** The text and state of one cell, worded for the subject's teacher or for everyone else. */
export function sheetCell(
  entry: ClassificationEntry | undefined,
  mode: GradingMode,
  isOwn: boolean,
): SheetCell {
  // The text is empty if the grade is from before the subject's grading mode changed.
  const text = entry && classificationResultText(entry, mode);
  if (!entry || !text) {
    return isOwn
      ? { state: "none", text: "Wpisz ocenę", status: "Brak wpisu" }
      : { state: "none", text: "Brak wpisu", status: "Niepotwierdzona" };
  }
  if (!entry.confirmed) {
    return { state: "draft", text, status: isOwn ? "Szkic oceny" : "Niepotwierdzona" };
  }
  const status = isOwn ? "Potwierdzona przez nauczyciela" : "Potwierdzona";
  return { state: "confirmed", text, status };
}

export function entryFinder({ entries }: ClassificationStatement) {
  const found = new Map(entries.map((entry) => [`${entry.studentId} ${entry.subjectId}`, entry]));
  return (pupilId: string, subjectId: string) => found.get(`${pupilId} ${subjectId}`);
}
