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

/** What a cell of the working sheet says to the subject's teacher, or to everyone else. */
export function sheetCell(
  entry: ClassificationEntry | undefined,
  mode: GradingMode,
  isOwn: boolean,
): SheetCell {
  // A grade from before its subject was graded in another way says nothing now.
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

/** Finds the entry of a pupil and a subject. */
export function entryFinder({ entries }: ClassificationStatement) {
  const found = new Map(entries.map((entry) => [`${entry.studentId} ${entry.subjectId}`, entry]));
  return (pupilId: string, subjectId: string) => found.get(`${pupilId} ${subjectId}`);
}
