import { type ZodType, z } from "zod";
import { leadershipRoles } from "../../../src/core/school/roles";
import { ownEntry } from "../../../src/core/text/ownEntry";
import { type RecordKindKey, recordKinds } from "../../../src/journal/records/recordKinds";
import { type RecordDataOf, recordRules } from "../../../src/journal/records/recordRules";
import type { Call } from "../../http/call";
import { checkData } from "../../http/issues";
import { Refusal } from "../../http/refusal";
import { checkClass, checkPupil, reachOf } from "../../rights";
import type { StoredRecord } from "../../store/records";

const rules: Record<RecordKindKey, ZodType<RecordDataOf<RecordKindKey>>> = recordRules;

/** What the service itself writes into a record's data; a client's own values are ignored. */
export const ownKeys = [
  "feedback",
  "score",
  "decisionComment",
  "sourceMessageId",
  "reportedId",
  "sourceAiAnswer",
  // What comes from the lesson library, whose topics have shorter names than the rules allow.
  "libraryTopicId",
  "preparationMode",
  "libraryTopics",
];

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
  checkClass(reach, sent.classId);
  if (!studentScoped) return { classId: sent.classId, studentId: "" };

  checkPupil(reach, sent.classId, sent.studentId);
  return sent;
}

/** Keys that name another record, with the kind it has to be of. */
const links: Record<string, RecordKindKey> = {
  lessonId: "lessons",
  assignmentId: "assignments",
  projectId: "projects",
  materialId: "materials",
  improvesGradeId: "grades",
};

/** Refuses data that newly points at a record of another class or pupil, or at no member of staff. */
export function checkLinks(
  call: Call,
  { classId, studentId, data }: Pick<StoredRecord, "classId" | "studentId" | "data">,
  earlier?: StoredRecord,
) {
  const { store, school, user } = call;
  const before = new Map(entriesOf(earlier?.data));
  for (const [key, id] of entriesOf(data)) {
    // What was there before may have been archived since, and its teacher may have left.
    if (typeof id !== "string" || id === "" || id === before.get(key)) continue;
    if (key === "teacherId" && !reachOf(store, user).staff.some((member) => member.id === id)) {
      throw Refusal.field("data.teacherId", "Wybierz nauczyciela z listy.");
    }
    const kind = ownEntry(links, key);
    if (!kind) continue;
    const target = store.records.find(school.id, id);
    const fits =
      target?.kind === kind &&
      !target.archived &&
      target.classId === classId &&
      (target.studentId === "" || target.studentId === studentId);
    if (!fits) throw Refusal.field(`data.${key}`, "Wybierz wpis tej samej klasy.");
    // Only the data of a substitution says so: a second one would silently undo a colleague's.
    if ("cancelled" in data && isChanged(call, id)) {
      const message = "Ta lekcja ma już zmianę. Odśwież plan i popraw ją.";
      throw new Refusal(409, message, "LESSON_CHANGED");
    }
  }
}

const isChanged = ({ store, school }: Call, lessonId: string) =>
  store.records.list(school.id, "substitutions").some(({ data }) => data.lessonId === lessonId);
