import type { RecordKindKey } from "../../../src/journal/records/recordKinds";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import type { Store } from "../../store/openStore";
import { yearsIn } from "./yearStore";

/**
 * The records that the law requires for each class. Closing a year locks them and adds them to the
 * archive.
 */
export const journalKinds = [
  "lessons",
  "substitutions",
  "attendance",
  "excuses",
  "grades",
  "notes",
] as const satisfies readonly RecordKindKey[];

export const isYearClosed = (store: Store, schoolId: string, year: string) =>
  yearsIn(store)
    .list(schoolId)
    .some(({ data }) => data.year === year && data.status === "CLOSED");

export function checkYearOpen({ store, school }: Call, year: string): void {
  if (!isYearClosed(store, school.id, year)) return;
  throw new Refusal(
    409,
    `Rok szkolny ${year} jest zamknięty. Aby coś w nim poprawić, dyrekcja musi otworzyć korektę.`,
    "YEAR_CLOSED",
  );
}

export const checkClassOpen = (call: Call, classId: string) =>
  checkYearOpen(call, call.store.people.schoolClass(classId)?.year ?? "");

export function checkJournalOpen(
  call: Call,
  { kind, classId }: { kind: RecordKindKey; classId: string },
): void {
  if (journalKinds.some((one) => one === kind)) checkClassOpen(call, classId);
}
