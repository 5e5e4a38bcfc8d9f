import { type ZodType, z } from "zod";
import { leadershipRoles } from "../../src/core/school/roles";
import { type RecordKindKey, recordKinds } from "../../src/journal/records/recordKinds";
import { type RecordDataOf, recordRules } from "../../src/journal/records/recordRules";
import type { Call } from "../http/call";
import { checkData } from "../http/issues";
import { Refusal } from "../http/refusal";
import { reachOf } from "../rights";
import type { StoredRecord } from "../store/records";

const rules: Record<RecordKindKey, ZodType<RecordDataOf<RecordKindKey>>> = recordRules;

/** What the service itself writes into a record's data; a client's own values are ignored. */
const ownKeys = ["feedback", "score", "decisionComment", "sourceMessageId", "sourceAiAnswer"];

/** The data as the kind's rules give it, with what the service had added to the record before. */
export function checkRecordData(kind: RecordKindKey, value: unknown, record?: StoredRecord) {
  const sent = entriesOf(value).filter(([key]) => !ownKeys.includes(key));
  const kept = entriesOf(record?.data).filter(([key]) => ownKeys.includes(key));
  const data = checkData(rules[kind], Object.fromEntries(sent), "data");
  return { ...data, ...Object.fromEntries(kept) };
}

const entriesOf = (value: unknown) => Object.entries(z.looseObject({}).catch({}).parse(value));

const placeInput = z.object({ classId: z.string().default(""), studentId: z.string().default("") });

/** The class and pupil of a new record, each within the user's reach. */
export function checkPlace(
  call: Call,
  kind: RecordKindKey,
): { classId: string; studentId: string } {
  const { user, store } = call;
  const { classScoped, studentScoped, classOptional } = recordKinds[kind];
  if (!classScoped) return { classId: "", studentId: "" };

  const sent = call.read(placeInput);
  const reach = reachOf(store, user);
  if (!sent.classId && classOptional && leadershipRoles.includes(user.role)) return sent;
  if (!reach.hasClass(sent.classId)) {
    throw Refusal.field("classId", "Wybierz klasę, z którą pracujesz.");
  }
  if (!studentScoped) return { classId: sent.classId, studentId: "" };

  const inClass = reach.classIdsOf(sent.studentId).includes(sent.classId);
  if (!reach.hasPupil(sent.studentId) || !inClass) {
    throw Refusal.field("studentId", "Wybierz ucznia tej klasy.");
  }
  return sent;
}

/** Keys that name another record, with the kind it has to be of. */
const links = {
  lessonId: "lessons",
  assignmentId: "assignments",
  projectId: "projects",
  materialId: "materials",
  improvesGradeId: "grades",
} as const satisfies Record<string, RecordKindKey>;

/** Refuses data that points at a record of another class or pupil, or at none. */
export function checkLinks(
  call: Call,
  record: Pick<StoredRecord, "classId" | "studentId" | "data">,
) {
  const data = new Map(entriesOf(record.data));
  for (const [key, kind] of Object.entries(links)) {
    const id = data.get(key);
    if (typeof id !== "string" || id === "") continue;
    const target = call.store.records.find(call.school.id, id);
    const fits =
      target?.kind === kind &&
      target.classId === record.classId &&
      (target.studentId === "" || target.studentId === record.studentId);
    if (!fits) throw Refusal.field(`data.${key}`, "Wybierz wpis tej samej klasy.");
  }
}
