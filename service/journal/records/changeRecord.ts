import { randomUUID } from "node:crypto";
import type { RecordKindKey } from "../../../src/journal/records/recordKinds";
import type { Call } from "../../http/call";
import { rememberClass } from "../../http/lastChosen";
import { Refusal } from "../../http/refusal";
import type { AnyRecord, StoredRecord } from "../../store/records";
import { checkJournalOpen } from "../year/yearLock";

type NewRecord<Kind extends RecordKindKey> = Pick<StoredRecord<Kind>, "kind" | "data"> &
  Partial<Pick<StoredRecord<Kind>, "classId" | "studentId" | "status">> & { reason?: string };

const firstStatuses: Partial<Record<RecordKindKey, string>> = {
  materials: "DRAFT",
  tickets: "OPEN",
  safety: "OPEN",
  excuses: "PENDING",
};

/** Adds a record in its first state. Its owner is the user who sent the request. */
export function addRecord<Kind extends RecordKindKey>(
  call: Call,
  { kind, data, classId = "", studentId = "", status, reason = "" }: NewRecord<Kind>,
): StoredRecord<Kind> {
  checkJournalOpen(call, { kind, classId });
  const record: StoredRecord<Kind> = {
    id: randomUUID(),
    schoolId: call.school.id,
    kind,
    classId,
    studentId,
    ownerId: call.user.id,
    status: status ?? firstStatuses[kind] ?? "ACTIVE",
    version: 1,
    createdAt: new Date().toISOString(),
    archived: false,
    data,
  };
  call.store.records.save(record, call.user.name, reason);
  rememberClass(call, classId);
  call.reloadScreensShowing(record);
  return record;
}

interface Change<Kind extends RecordKindKey> {
  /**
   * The version that the user has seen. The change is rejected if it is no longer the current one.
   */
  version: number;
  reason: string;
  data?: StoredRecord<Kind>["data"];
  status?: string;
  archived?: boolean;
}

/** Changes a record, and keeps its earlier state, the author and the reason in its history. */
export function changeRecord<Kind extends RecordKindKey>(
  call: Call,
  record: StoredRecord<Kind>,
  { version, reason, ...change }: Change<Kind>,
): StoredRecord<Kind> {
  checkJournalOpen(call, record);
  if (version !== record.version) throw Refusal.stale();
  const changed: StoredRecord<Kind> = { ...record, ...change, version: version + 1 };
  call.store.records.save(changed, call.user.name, reason);
  rememberClass(call, record.classId);
  call.reloadScreensShowing(record, changed, ...substitutionsOf(call, record));
  return changed;
}

/** The substitutions for a lesson. Their teachers see the lesson, so their screens must reload. */
const substitutionsOf = ({ store, school }: Call, { kind, id }: AnyRecord): StoredRecord[] =>
  kind === "lessons"
    ? store.records.list(school.id, "substitutions").filter(({ data }) => data.lessonId === id)
    : [];
