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

/** The years that are being archived, by school and year. */
const closingYears = new WeakMap<Store, Set<string>>();

const isYearClosing = (store: Store, schoolId: string, year: string) =>
  closingYears.get(store)?.has(`${schoolId} ${year}`) ?? false;

/**
 * Locks a year while it is being archived, so that no change is missing in the archive. Returns the
 * function that ends this.
 */
export function lockClosingYear({ store, school }: Call, year: string): () => void {
  checkYearOpen({ store, school }, year);
  const years = closingYears.get(store) ?? new Set();
  closingYears.set(store, years.add(`${school.id} ${year}`));
  return () => years.delete(`${school.id} ${year}`);
}

export const isYearClosed = (store: Store, schoolId: string, year: string) =>
  isYearClosing(store, schoolId, year) ||
  yearsIn(store)
    .list(schoolId)
    .some(({ data }) => data.year === year && data.status === "CLOSED");

export function checkYearOpen({ store, school }: Pick<Call, "store" | "school">, year: string) {
  if (isYearClosing(store, school.id, year)) {
    throw new Refusal(
      409,
      `Rok szkolny ${year} jest właśnie zamykany. Spróbuj ponownie za kilka minut.`,
      "YEAR_CLOSING",
    );
  }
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
