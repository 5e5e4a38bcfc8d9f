import { type ZodType, z } from "zod";
import { leadershipRoles } from "../../../src/core/school/roles";
import { ownEntry } from "../../../src/core/text/ownEntry";
import { type RecordKindKey, recordKinds } from "../../../src/journal/records/recordKinds";
import { type RecordDataOf, recordRules } from "../../../src/journal/records/recordRules";
import type { Call } from "../../http/call";
import { checkData } from "../../http/checkData";
import { Refusal } from "../../http/refusal";
import { checkClass, checkPupil, visibleTo } from "../../rights";
import type { StoredRecord } from "../../store/records";

const rules: Record<RecordKindKey, ZodType<RecordDataOf<RecordKindKey>>> = recordRules;

/** Keys that only the server writes. Values that a client sends for them are ignored. */
export const serverKeys = [
  "feedback",
  "score",
  "decisionComment",
  "sourceMessageId",
  "reportedId",
  "sourceAiAnswer",
  // Written by the lesson library. Some of its topic IDs have fewer words than `recordRules`
  // requires.
  "libraryTopicId",
  "preparationMode",
  "libraryTopics",
];

/** Checks the data by the rules of its kind, and adds what the server had written to the record. */
export function checkRecordData(kind: RecordKindKey, value: unknown, record?: StoredRecord) {
  const sent = entriesOf(value).filter(([key]) => !serverKeys.includes(key));
  const kept = entriesOf(record?.data).filter(([key]) => serverKeys.includes(key));
  const data = checkData(rules[kind], Object.fromEntries(sent), "data");
  return { ...data, ...Object.fromEntries(kept) };
}

const entriesOf = (value: unknown) => Object.entries(z.looseObject({}).catch({}).parse(value));

const classAndPupilInput = z.object({
  classId: z.string().default(""),
  studentId: z.string().default(""),
});

/** Returns the class and pupil of a new record. Rejects those that the user may not see. */
export function checkClassAndPupil(
  call: Call,
  kind: RecordKindKey,
): { classId: string; studentId: string } {
  const { user, store } = call;
  const { classScoped, studentScoped, classOptional } = recordKinds[kind];
  if (!classScoped) return { classId: "", studentId: "" };

  const sent = call.read(classAndPupilInput);
  const visible = visibleTo(store, user);
  if (!sent.classId && classOptional && leadershipRoles.includes(user.role)) return sent;
  // Pupils who have changed classes may still have absences to excuse, and grades to improve, in the
  // former one. Their parents no longer see that class.
  const wasThere = studentScoped && visible.hasPupil(sent.studentId) && hasAttendanceIn(call, sent);
  if (!(wasThere && kind === "excuses")) checkClass(visible, sent.classId);
  if (!studentScoped) return { classId: sent.classId, studentId: "" };

  if (!wasThere) checkPupil(visible, sent.classId, sent.studentId);
  return sent;
}

const hasAttendanceIn = (
  { store, school }: Call,
  { classId, studentId }: Pick<StoredRecord, "classId" | "studentId">,
) =>
  store.records.list(school.id, "attendance", studentId).some((entry) => entry.classId === classId);

/** Keys that refer to another record, and the kind that the other record must have. */
const links: Record<string, RecordKindKey> = {
  lessonId: "lessons",
  assignmentId: "assignments",
  projectId: "projects",
  materialId: "materials",
  improvesGradeId: "grades",
};

/**
 * Rejects new references to a record of another class or pupil, or to a teacher who is not on the
 * staff.
 */
export function checkLinks(
  call: Call,
  { classId, studentId, data }: Pick<StoredRecord, "classId" | "studentId" | "data">,
  earlier?: StoredRecord,
) {
  const { store, school, user } = call;
  const before = new Map(entriesOf(earlier?.data));
  for (const [key, id] of entriesOf(data)) {
    // Don't check unchanged references: the record may be archived by now, or the teacher may have
    // left.
    if (typeof id !== "string" || id === "" || id === before.get(key)) continue;
    if (key === "teacherId" && !visibleTo(store, user).staff.some((member) => member.id === id)) {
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
    // Only attendance has `minutes`. A second entry for the same lesson would count twice.
    if ("minutes" in data && hasAttendance(call, studentId, id)) {
      const message = "Ten uczeń ma już wpis na tej lekcji. Otwórz go i popraw.";
      throw new Refusal(409, message, "ALREADY_TAKEN");
    }
    // Only substitutions have `cancelled`. A second one for the same lesson would silently undo a
    // colleague's.
    if ("cancelled" in data && hasSubstitution(call, id)) {
      const message = "Ta lekcja ma już zmianę. Odśwież plan i popraw ją.";
      // An entry that moves to this lesson has not changed itself.
      throw new Refusal(409, message, earlier ? "LESSON_CHANGED" : "CONFLICT");
    }
  }
}

const hasSubstitution = ({ store, school }: Call, lessonId: string) =>
  store.records.list(school.id, "substitutions").some(({ data }) => data.lessonId === lessonId);

const hasAttendance = ({ store, school }: Call, studentId: string, lessonId: string) =>
  store.records
    .list(school.id, "attendance", studentId)
    .some(({ data }) => data.lessonId === lessonId);
