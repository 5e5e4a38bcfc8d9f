import { z } from "zod";
import { isoDate, optionalText, requiredText, uuidString } from "../../src/core/school/fieldRules";
import { isFamily, teachingStaffRoles } from "../../src/core/school/roles";
import { numericGrades } from "../../src/journal/grades/gradeValues";
import {
  behaviourGrades,
  type PredictedGrade,
  predictedPeriodLabels,
  predictedPeriods,
  predictedSubjects,
  predictedValues,
} from "../../src/journal/grades/predictedGrades";
import { toFamily } from "../communication/noticeRecipients";
import { notifyAll } from "../communication/notify";
import { inHistory } from "../history";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { checkClass, checkPupil, type VisiblePeople, visibleTo } from "../rights";
import type { StoredDocument } from "../store/documents";
import type { Store } from "../store/openStore";
import type { User } from "../store/users";
import { checkClassOpen, isYearClosed } from "./year/yearLock";

const predictedGradeInput = z
  .strictObject({
    classId: uuidString,
    studentId: uuidString,
    period: z.enum(predictedPeriods),
    subject: z.enum(predictedSubjects),
    value: z
      .string()
      .trim()
      .pipe(z.enum([...numericGrades, ...behaviourGrades])),
    comment: optionalText(2000),
    deadline: isoDate.or(z.literal("")).default(""),
  })
  .refine(({ subject, value }) => predictedValues(subject).includes(value), {
    path: ["value"],
    error: "Wybierz ocenę z listy dla tego przedmiotu.",
  });

const withdrawalInput = z.object({
  version: z.number().int(),
  reason: requiredText(500).min(5),
});
const confirmationInput = z.object({ version: z.number().int() });

interface StoredPredictedGrade extends z.output<typeof predictedGradeInput> {
  status: PredictedGrade["status"];
  /** Why the grade was withdrawn. */
  reason?: string;
}

/**
 * A confirmation counts only for the version that the parent read, so a changed grade needs a new
 * one. Each parent has a separate confirmation, so two parents never conflict.
 */
interface StoredConfirmation {
  proposalId: string;
  version: number;
}

export const predictedGradesIn = (store: Store) =>
  store.collection<StoredPredictedGrade>("proposedGrades");
export const confirmationsIn = (store: Store) =>
  store.collection<StoredConfirmation>("proposedGradeConfirmations");

export const confirmationId = ({ proposalId, version }: StoredConfirmation, parentId: string) =>
  `${proposalId}:${version}:${parentId}`;

/** Predicted grades for parents, and the parents' confirmations. */
export const predictedGrades: ApiModule = (api) => {
  api.get("/proposed-grades", (call): { items: PredictedGrade[] } => {
    const { store, school, user } = call;
    const classId = call.query("classId");
    const visible = visibleTo(store, user);
    const confirmations = confirmationsIn(store).list(school.id);
    const items = predictedGradesIn(store)
      .list(school.id)
      .filter(({ data }) => (!classId || data.classId === classId) && mayRead(user, visible, data))
      .map((grade) => show(call, grade, confirmations));
    return { items };
  });

  api.post(
    "/proposed-grades",
    { history: inHistory("gradebook", "dodano"), activity: "grades" },
    (call) => {
      call.allow(teachingStaffRoles);
      const { store, school, user } = call;
      const grade: StoredPredictedGrade = {
        ...call.read(predictedGradeInput),
        status: "PUBLISHED",
      };
      const grades = predictedGradesIn(store);
      const earlier = grades.list(school.id).find(({ data }) => isReplaced(store, data, grade));
      checkClassAndPupil(call, grade, earlier);
      checkClassOpen(call, grade.classId);
      if (!earlier) grades.add(school.id, user.id, grade);
      // Nothing has changed, so parents don't have to confirm it again.
      else if (isUnchanged(earlier.data, grade)) return;
      else grades.update(school.id, earlier, grade);

      const { value } = grade;
      const title = earlier
        ? `Zmieniona ocena przewidywana: ${value}`
        : `Ocena przewidywana: ${value}`;
      notifyFamily(call, grade, title);
    },
  );

  api.post(
    "/proposed-grades/:id/withdraw",
    { history: inHistory("gradebook", "zmieniono"), activity: "grades" },
    (call) => {
      call.allow(teachingStaffRoles);
      const { version, reason } = call.read(withdrawalInput);
      const grade = findPublished(call);
      checkClassOpen(call, grade.data.classId);
      const withdrawn: StoredPredictedGrade = { ...grade.data, status: "WITHDRAWN", reason };
      predictedGradesIn(call.store).update(call.school.id, grade, withdrawn, version);
      notifyFamily(call, withdrawn, "Wycofana ocena przewidywana");
    },
  );

  api.post("/proposed-grades/:id/acknowledge", { history: false, activity: "grades" }, (call) => {
    call.allow(["PARENT"]);
    const { store, school, user } = call;
    const { version } = call.read(confirmationInput);
    const grade = findPublished(call);
    if (version !== grade.version) throw Refusal.stale();
    const confirmation = { proposalId: grade.id, version };
    const id = confirmationId(confirmation, user.id);
    const confirmations = confirmationsIn(store);
    // Keep the first confirmation and its date.
    if (confirmations.find(school.id, id)) return;
    confirmations.add(school.id, user.id, confirmation, id);
    call.reloadScreens();
  });
};

/** The child's predicted grades that this parent has not confirmed yet, without closed years. */
export function unconfirmedGrades({ store, school, user }: Call, childId: string) {
  const confirmations = confirmationsIn(store);
  return predictedGradesIn(store)
    .list(school.id)
    .filter(({ id, version, data }) => {
      if (data.studentId !== childId || data.status !== "PUBLISHED") return false;
      const { year = "" } = store.people.schoolClass(data.classId) ?? {};
      if (isYearClosed(store, school.id, year)) return false;
      return !confirmations.find(school.id, confirmationId({ proposalId: id, version }, user.id));
    })
    .map(({ data }) => data);
}

/**
 * Staff see the grades of their classes, families their own. Only teaching staff see withdrawn
 * ones.
 */
function mayRead(
  user: User,
  visible: VisiblePeople,
  { classId, studentId, status }: StoredPredictedGrade,
) {
  if (teachingStaffRoles.includes(user.role)) return visible.hasClass(classId);
  if (status !== "PUBLISHED") return false;
  return isFamily(user.role) ? visible.hasPupil(studentId) : visible.hasClass(classId);
}

function findPublished(call: Call<"id">): StoredDocument<StoredPredictedGrade> {
  const { store, school, user, params } = call;
  const grade = predictedGradesIn(store).find(school.id, params.id);
  if (!grade || !mayRead(user, visibleTo(store, user), grade.data)) throw Refusal.notFound();
  if (grade.data.status === "WITHDRAWN") throw Refusal.stale();
  return grade;
}

/** A grade can still be changed after the pupil has left the class. */
function checkClassAndPupil(
  { store, user }: Call,
  { classId, studentId }: StoredPredictedGrade,
  earlier: StoredDocument<StoredPredictedGrade> | undefined,
): void {
  const visible = visibleTo(store, user);
  checkClass(visible, classId);
  if (earlier?.data.classId !== classId) checkPupil(visible, classId, studentId);
}

/** Whether the new grade replaces the stored one. Other years keep their own. */
const isReplaced = (
  { people }: Store,
  stored: StoredPredictedGrade,
  grade: StoredPredictedGrade,
): boolean =>
  stored.studentId === grade.studentId &&
  stored.period === grade.period &&
  stored.subject === grade.subject &&
  people.schoolClass(stored.classId)?.year === people.schoolClass(grade.classId)?.year;

const isUnchanged = (a: StoredPredictedGrade, b: StoredPredictedGrade) =>
  a.classId === b.classId &&
  a.value === b.value &&
  a.comment === b.comment &&
  a.deadline === b.deadline &&
  a.status === b.status;

function show(
  { store, user }: Call,
  { id, version, data }: StoredDocument<StoredPredictedGrade>,
  confirmations: readonly StoredDocument<StoredConfirmation>[],
): PredictedGrade {
  const { reason: _, ...grade } = data;
  const currentConfirmations = confirmations
    .filter((entry) => entry.data.proposalId === id && entry.data.version === version)
    .reverse();
  return {
    ...grade,
    id,
    version,
    studentName: store.people.nameOf(data.studentId),
    acknowledgements: currentConfirmations.map(({ ownerId, createdAt }) => ({
      parentName: store.people.nameOf(ownerId),
      at: createdAt,
    })),
    parents: store.people.guardiansOf(data.studentId).length,
    acknowledgedByMe: currentConfirmations.some(({ ownerId }) => ownerId === user.id),
  };
}

function notifyFamily(call: Call, grade: StoredPredictedGrade, title: string): void {
  const body = `${grade.subject} · ${predictedPeriodLabels[grade.period]}`;
  const link = `/app/gradebook?class=${grade.classId}`;
  const notice = { title, body, link, category: "journal" } as const;
  notifyAll(call, toFamily(call.store, grade, notice));
  call.reloadScreens();
}
