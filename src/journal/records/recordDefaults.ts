import type { Bootstrap } from "../../core/school/bootstrap";
import { localToday } from "../../core/time/dates";
import type { RecordKindKey } from "./recordKinds";
import type { RecordData } from "./schoolRecord";

const fixed: Readonly<Record<string, string | number>> = {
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

/** Default texts, so that parents can consent without typing. */
// untranslated: both are saved with the record.
const consent: Readonly<Record<string, string>> = {
  legalBasis: "Dobrowolna zgoda opiekuna. Można ją cofnąć w każdej chwili.",
  description: "Decyzja dotyczy tylko zakresu wskazanego w tym wpisie.",
};

/**
 * The default value of a new record's field. Nearly every key has the same meaning in every kind.
 */
export function recordDefault(
  kind: RecordKindKey,
  key: string,
  { user, staff }: Pick<Bootstrap, "user" | "staff">,
  classId: string,
): string | number | undefined {
  if (key === "day" || key === "from" || key === "to") return localToday();
  if (key === "due") return localToday(7);
  if (key === "teacherId") {
    if (user.role === "TEACHER") return user.id;
    return staff.find(({ role, classIds }) => role === "TEACHER" && classIds.includes(classId))?.id;
  }
  return (kind === "consents" && consent[key]) || fixed[key];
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

/** Initial values that replace the usual defaults. */
export interface RecordStart {
  classId?: string;
  data?: RecordData;
}

const shared = new Set(["subject", "category", "weight", "day", "description"]);

/**
 * Teachers enter grades for a whole class in a row, so the next form keeps everything except the
 * pupil and the grade. It does not keep today's date, since the tab may stay open until tomorrow.
 */
export function startAfter(kind: RecordKindKey, { classId, data = {} }: RecordStart): RecordStart {
  if (kind !== "grades") return {};
  return {
    classId,
    data: Object.fromEntries(
      Object.entries(data).filter(
        ([key, value]) => shared.has(key) && !(key === "day" && value === localToday()),
      ),
    ),
  };
}
