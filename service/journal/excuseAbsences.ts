import { absentStatuses } from "../../src/journal/records/recordOptions";
import type { Call } from "../http/call";
import { isKind, type StoredRecord } from "../store/records";
import { changeRecord } from "./records/changeRecord";

type Absence = StoredRecord<"attendance">;
type Excuse = StoredRecord<"excuses">;

/** Excuses only absences. Other entries on the same days, such as "late", stay as they are. */
export function excuseAbsences(call: Call, excuse: Excuse): void {
  for (const entry of call.store.records.list(excuse.schoolId, "attendance", excuse.studentId)) {
    if (entry.data.status === "Nieobecny" && covers(excuse, entry)) setExcused(call, entry);
  }
}

/**
 * Excuses an absence that was entered after the decision, such as on the same day's later lessons.
 * `before` is the entry before its change. If that was an absence, too, staff have made it unexcused
 * on purpose, and it stays so.
 */
export function excuseNewAbsence(
  call: Call,
  entry: StoredRecord,
  before?: StoredRecord,
): StoredRecord {
  if (!isKind(entry, "attendance") || entry.data.status !== "Nieobecny") return entry;
  const wasAbsent =
    before && isKind(before, "attendance") && absentStatuses.includes(before.data.status);
  return !wasAbsent && isCovered(call, entry) ? setExcused(call, entry) : entry;
}

/** Whether an accepted excuse covers the entry's day. */
export const isCovered = ({ store }: Call, entry: Absence): boolean =>
  store.records
    .list(entry.schoolId, "excuses", entry.studentId)
    .some((excuse) => excuse.status === "ACCEPTED" && covers(excuse, entry));

const covers = ({ classId, data: { from, to } }: Excuse, entry: Absence) =>
  entry.classId === classId && from <= entry.data.day && entry.data.day <= to;

const setExcused = (call: Call, entry: Absence): Absence =>
  changeRecord(call, entry, {
    version: entry.version,
    data: { ...entry.data, status: "Usprawiedliwiony" },
    reason: "Przyjęty wniosek o usprawiedliwienie",
  });
