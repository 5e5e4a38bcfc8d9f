import type { Bootstrap } from "../../core/school/bootstrap";
import { localToday } from "../../core/time/dates";
import type { FormField } from "./recordFields";
import type { RecordData } from "./schoolRecord";

/** The defaults by field key. A key means the same in every kind of record. */
const usualDefaults: Readonly<Record<string, string | number>> = {
  start: "08:00",
  end: "08:45",
  weight: 1,
  points: 10,
  hours: 40,
  completedHours: 0,
  duration: 45,
  minutes: 0,
  version: "1.0",
};

/** The default value of a new record's field. */
export function recordDefault(
  { key, initial }: FormField,
  { user }: Pick<Bootstrap, "user">,
): string | number | undefined {
  if (key === "day" || key === "from" || key === "to") return localToday();
  if (key === "due") return localToday(7);
  // A school leader chooses: otherwise someone could get another's substitution by mistake.
  if (key === "teacherId") return user.role === "TEACHER" ? user.id : undefined;
  return initial ?? usualDefaults[key];
}

const optional = new Set([
  "answerKey",
  "rubric",
  "teacherNotes",
  "notes",
  "note",
  "room",
  "location",
  "roles",
  "milestones",
  "resolution",
]);

/** Whether the form accepts an empty field. The server may still require it. */
export const mayStayEmpty = (key: string) => optional.has(key);

/** The class and fields of a new record, as far as they are known. */
export interface RecordContent {
  classId?: string;
  data?: RecordData;
}

/** A new record that the user has started on another screen. */
export interface StartedRecord {
  /** Identifies its form, so that unsent input returns only there. */
  id: string;
  initial: RecordContent;
  /** The key of the field where focus starts. */
  focus: string;
}
