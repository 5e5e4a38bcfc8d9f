import { isFamily } from "../../../src/core/school/roles";
import { type RecordKindKey, recordKinds } from "../../../src/journal/records/recordKinds";
import type { SchoolRecord } from "../../../src/journal/records/schoolRecord";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { type VisiblePeople, visibleTo } from "../../rights";
import type { StoredData, StoredRecord } from "../../store/records";
import { secretMaterialIds } from "../../teaching/exams/secretMaterialIds";
import { mayRead, visibleData } from "./recordRights";

/**
 * The records of a kind that the user may see, newest first: either the current or the archived
 * ones.
 */
export function readRecords<Kind extends RecordKindKey>(
  call: Call,
  kind: Kind,
  archived?: "archived",
): StoredRecord<Kind>[] {
  const { store, school, user } = call;
  const visible = visibleTo(store, user);
  const records = archived
    ? store.records.listArchived(school.id, kind)
    : candidateRecords(call, visible, kind);
  const readable = records.filter((record) => mayRead(user, visible, record));
  if (kind !== "materials") return readable;
  const secret = secretMaterialIds(call);
  return readable.filter(({ id }) => !secret.has(id));
}

/**
 * Narrows down the records before each one is checked, since a large school has hundreds of
 * thousands.
 */
function candidateRecords<Kind extends RecordKindKey>(
  { store, school, user }: Call,
  { seesAll, pupils, classes }: VisiblePeople,
  kind: Kind,
): readonly StoredRecord<Kind>[] {
  const { list, listOf } = store.records;
  if (seesAll || !recordKinds[kind].studentScoped) return list(school.id, kind);
  if (isFamily(user.role)) return listOf(school.id, kind, "pupil", idsOf(pupils));
  // The empty id finds the records that belong to no class.
  return listOf(school.id, kind, "class", ["", ...idsOf(classes)]);
}

const idsOf = (entries: readonly { id: string }[]) => entries.map(({ id }) => id);

export interface ArchiveOption {
  includeArchived?: boolean;
}

/** Returns a record. Responds with 404 if the user may not see it. */
export function readRecord(call: Call, id: string, options: ArchiveOption = {}): StoredRecord {
  const { store, school, user } = call;
  const record = store.records.find(school.id, id);
  const isHidden = !record || (record.archived && !options.includeArchived);
  if (isHidden || !mayRead(user, visibleTo(store, user), record)) throw Refusal.notFound();
  if (record.kind === "materials" && secretMaterialIds(call).has(id)) {
    throw Refusal.notFound(
      "Te zadania są teraz w sprawdzianie. Materiał wróci, gdy nauczyciel udostępni wyniki.",
    );
  }
  return record;
}

/** Returns the record as the API shows it to this user. */
export function showRecord<Kind extends RecordKindKey>(
  { user }: Call,
  record: StoredRecord<Kind>,
): SchoolRecord<StoredData<Kind>> {
  const { id, classId, studentId, ownerId, status, version, createdAt } = record;
  const data = { ...visibleData(user, record.kind, record.data) };
  return { id, classId, studentId, ownerId, status, version, createdAt, data };
}

/** Checks the kind in a request's path. Responds with 404 if it doesn't exist. */
export function kindOf(name: string): RecordKindKey {
  if (!isKindKey(name)) throw Refusal.notFound("Nie ma takiego rodzaju wpisów.");
  return name;
}

const isKindKey = (name: string): name is RecordKindKey => Object.hasOwn(recordKinds, name);
