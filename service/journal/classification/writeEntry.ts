import { z } from "zod";
import { optionalText, uuidString } from "../../../src/core/school/fieldRules";
import { teachingStaffRoles } from "../../../src/core/school/roles";
import {
  classificationResults,
  type GradingMode,
  gradeChoices,
  minDescriptionLength,
} from "../../../src/journal/classification/classificationStatement";
import { userIdsWithRoles } from "../../communication/noticeRecipients";
import { notifyAll } from "../../communication/notify";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { checkYearOpen } from "../year/yearLock";
import { findStatement } from "./readStatements";
import { noticesOfCompleteStatement } from "./statementNotices";
import {
  countMissing,
  currentEntries,
  entriesIn,
  type StoredEntry,
  statementEntryId,
} from "./statementStore";

const entryInput = z.strictObject({
  /** The statement's version. */
  periodVersion: z.number().int().min(1),
  /** The entry's version, or 0 if it is new. */
  version: z.number().int().min(0),
  studentId: uuidString,
  subjectId: uuidString,
  result: z.enum(classificationResults),
  value: optionalText(100),
  description: optionalText(6000),
  confirmed: z.boolean(),
});

/** Saves one pupil's result in one subject. Only the teacher of the subject may do this. */
export function writeEntry(call: Call<"id">): void {
  const { store, school, user } = call;
  const { periodVersion, version, ...entry } = call.read(entryInput);
  const statement = findStatement(call);
  checkYearOpen(call, statement.data.year);
  if (statement.data.status !== "DRAFT") {
    throw new Refusal(
      409,
      "Arkusz jest już przekazany do zatwierdzenia i nie przyjmuje zmian.",
      "SHEET_LOCKED",
    );
  }
  if (periodVersion !== statement.version) throw Refusal.stale();
  const { subjects, roster } = statement.data;
  const subject = subjects.find(({ id }) => id === entry.subjectId);
  if (!subject || !roster.some(({ id }) => id === entry.studentId)) throw Refusal.notFound();
  if (subject.teacherId !== user.id) {
    throw Refusal.forbidden("Ocenę wpisuje nauczyciel wskazany przy przedmiocie.");
  }
  checkResult(entry, subject.mode);

  const entries = entriesIn(store);
  const id = statementEntryId(statement.id, entry);
  const earlier = entries.find(school.id, id);
  if (version !== (earlier?.version ?? 0)) throw Refusal.stale();
  const wasComplete = isComplete();
  if (earlier) entries.update(school.id, earlier, entry);
  else entries.add(school.id, statement.id, entry, id);

  if (!wasComplete && isComplete()) {
    notifyAll(call, noticesOfCompleteStatement(store, school.id, statement));
  }
  call.reloadScreens(userIdsWithRoles(teachingStaffRoles, store, { schoolId: school.id }));

  function isComplete() {
    return countMissing(statement, currentEntries(store, school.id, statement)) === 0;
  }
}

/** Rejects a grade that is not in the list. A result without a grade needs a description. */
function checkResult({ result, value, description }: StoredEntry, mode: GradingMode): void {
  const grades = gradeChoices(result, mode);
  const isValid = grades.length > 0 ? grades.includes(value) : value === "";
  if (!isValid) {
    throw Refusal.field("value", "Wybierz ocenę z listy dla tego przedmiotu.");
  }
  if (!grades.length && description.length < minDescriptionLength) {
    throw Refusal.field("description", `Najmniejsza liczba znaków to ${minDescriptionLength}.`);
  }
}
