import {
  type ClassificationEntry,
  type ClassificationStatement,
  type ClassificationSubject,
  classificationResultText,
  type GradingMode,
  type StatementPupil,
} from "./classificationStatement";

/** One pupil's result in one subject. */
export interface SheetCell {
  pupil: StatementPupil;
  subject: ClassificationSubject;
  entry?: ClassificationEntry;
}

interface CellContent {
  state: "missing" | "draft" | "confirmed";
  text: string;
  stateLabel: string;
}

/** The text and state of one cell, worded for a teacher who can edit it or for everyone else. */
export function cellContent(
  entry: ClassificationEntry | undefined,
  mode: GradingMode,
  canEdit: boolean,
): CellContent {
  // The text is empty if the grade is from before the subject's grading mode changed.
  const text = entry && classificationResultText(entry, mode);
  if (!entry || !text) {
    return canEdit
      ? { state: "missing", text: "Wpisz ocenę", stateLabel: "Brak wpisu" }
      : { state: "missing", text: "Brak wpisu", stateLabel: "Niepotwierdzona" };
  }
  if (!entry.confirmed) {
    return { state: "draft", text, stateLabel: canEdit ? "Szkic oceny" : "Niepotwierdzona" };
  }
  const stateLabel = canEdit ? "Potwierdzona przez nauczyciela" : "Potwierdzona";
  return { state: "confirmed", text, stateLabel };
}

export function entryFinder({ entries }: ClassificationStatement) {
  const found = new Map(entries.map((entry) => [`${entry.studentId} ${entry.subjectId}`, entry]));
  return (pupilId: string, subjectId: string) => found.get(`${pupilId} ${subjectId}`);
}
