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

/** Parents decide in a few presses and need not write anything. */
// untranslated: the school keeps both.
const consent: Readonly<Record<string, string>> = {
  legalBasis: "Dobrowolna zgoda opiekuna. Można ją cofnąć w każdej chwili.",
  description: "Decyzja dotyczy tylko zakresu wskazanego w tym wpisie.",
};

/** What a field of a new record starts with; nearly every key means the same in every kind. */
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

/** Whether the form asks for a field before it is sent; the school's own rules may ask for more. */
export const mayStayEmpty = (key: string) => optional.has(key);

/** What a new record starts with in place of the usual. */
export interface RecordStart {
  classId?: string;
  data?: RecordData;
}

const shared = new Set(["subject", "category", "weight", "day", "description"]);

/**
 * Grades are entered for a whole class at a time: the next one differs in its pupil and its value.
 * Today's date is not taken over, since the tab may stay open until tomorrow.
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
