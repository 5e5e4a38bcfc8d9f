import { isDeepStrictEqual } from "node:util";
import { z } from "zod";
import { isoDate, requiredText, uuidString } from "../../../src/core/school/fieldRules";
import { gradeCategories, gradeFormValues } from "../../../src/journal/grades/gradeValues";
import type { SheetResult } from "../../../src/teaching/sheets/answerSheet";
import { verdictOf } from "../../../src/teaching/sheets/sheetAnswers";
import { notifyAll } from "../../communication/notify";
import type { Call } from "../../http/call";
import { rememberClass } from "../../http/lastChosen";
import { Refusal } from "../../http/refusal";
import { addRecord } from "../../journal/records/changeRecord";
import { noticesOfNewRecord } from "../../journal/records/notices/noticesOfNewRecord";
import { checkPupil, visibleTo } from "../../rights";
import {
  findAnswerSheet,
  findResult,
  mayGrade,
  type ResultDocument,
  resultsIn,
  resultsOf,
  type SheetDocument,
} from "./sheetStore";
import { resultFormatter } from "./showSheet";

const points = z.number().min(0).multipleOf(0.5).nullable();
const correctionInput = z.object({
  version: z.number().int(),
  corrections: z.record(z.string(), z.array(z.number().int().min(0)).max(5)).default({}),
  openPoints: z.record(z.string(), points).default({}),
  extraPoints: points.optional(),
  studentId: uuidString.nullable().default(null),
});

const gradeInput = z.strictObject({
  version: z.number().int(),
  studentId: uuidString,
  value: z.enum(gradeFormValues),
  weight: z.number().int().min(1).max(10),
  category: z.enum(gradeCategories),
  day: isoDate,
  description: requiredText(2500).min(3),
  confirm: z.literal(true),
});

/** Saves the teacher's corrections for a photographed sheet. */
export function correctResult(call: Call<"id">): { result: SheetResult } {
  const { sheet, result } = readResult(call);
  const { version, corrections, openPoints, extraPoints, studentId } = call.read(correctionInput);
  checkAnswers(sheet, { corrections, openPoints, extraPoints });
  if (studentId) checkPupil(visibleTo(call.store, call.user), sheet.data.classId, studentId);
  const { data } = result;
  const changed = {
    ...data,
    corrections: { ...data.corrections, ...corrections },
    openPoints: { ...data.openPoints, ...openPoints },
    extraPoints: extraPoints === undefined ? data.extraPoints : extraPoints,
    studentId: studentId ?? "",
  };
  const show = resultFormatter(call, sheet);
  // The client sends the corrections before each grade request. If it repeats that request after a
  // lost response, the result may already have a grade, so accept unchanged corrections.
  if (isSame(data, changed)) return { result: show(result) };
  if (data.gradeId) throw alreadyGraded();
  const saved = resultsIn(call.store).update(call.school.id, result, changed, version);
  rememberClass(call, sheet.data.classId);
  call.reloadScreens([call.user.id]);
  return { result: show(saved) };
}

/** Treats null and missing points of open tasks as equal. */
const isSame = (one: object, other: object) =>
  isDeepStrictEqual(withoutNull(one), withoutNull(other));
const withoutNull = (value: object): unknown =>
  JSON.parse(JSON.stringify(value, (_key, part) => part ?? undefined));

/** Adds the confirmed grade to the gradebook, only once for each result. */
export function gradeResult(call: Call<"id">): { gradeId: string } {
  const { store, school } = call;
  const { sheet, result } = readResult(call);
  if (!mayGrade(call, sheet)) {
    throw Refusal.forbidden("Ocenę z tego arkusza zatwierdza jego autor lub dyrekcja.");
  }
  const { version, confirm: _, studentId, ...grade } = call.read(gradeInput);
  if (result.data.gradeId) throw alreadyGraded();
  if (version !== result.version) throw Refusal.stale();
  checkPupil(visibleTo(call.store, call.user), sheet.data.classId, studentId);
  checkUngraded(call, sheet, studentId);
  checkSettled(sheet, resultFormatter(call, sheet)(result));

  const { classId, subject } = sheet.data;
  const record = addRecord(call, {
    kind: "grades",
    classId,
    studentId,
    data: { ...grade, subject },
  });
  notifyAll(call, noticesOfNewRecord(store, record));
  resultsIn(store).update(school.id, result, { ...result.data, studentId, gradeId: record.id });
  return { gradeId: record.id };
}

function readResult(call: Call<"id">): { sheet: SheetDocument; result: ResultDocument } {
  const result = findResult(call, call.params.id);
  return { result, sheet: findAnswerSheet(call, result.ownerId) };
}

type Decisions = Pick<
  z.infer<typeof correctionInput>,
  "corrections" | "openPoints" | "extraPoints"
>;

/** Rejects answers or tasks that the sheet doesn't have, and more points than a task is worth. */
function checkAnswers(
  { data: { tasks, extraMax } }: SheetDocument,
  { corrections, openPoints, extraPoints }: Decisions,
): void {
  const taskOf = (n: string) => tasks.find((task) => String(task.n) === n);
  const areOptions = Object.entries(corrections).every(([n, options]) =>
    options.every((option) => option < (taskOf(n)?.options.length ?? 0)),
  );
  if (!areOptions) throw Refusal.field("corrections", "Ta karta nie ma takiej odpowiedzi.");
  for (const [n, points] of Object.entries(openPoints)) {
    const task = taskOf(n);
    const max = task?.correct === null ? task.points : 0;
    if ((points ?? 0) > max) {
      throw Refusal.field(`openPoints.${n}`, `Zadanie ${n}: wpisz od 0 do ${max} pkt.`);
    }
  }
  if ((extraPoints ?? 0) > extraMax) {
    throw Refusal.field("extraPoints", `Pozostałe zadania: wpisz od 0 do ${extraMax} pkt.`);
  }
}

/** Rejects a second grade for the same pupil, for example from a second photo of the same paper. */
function checkUngraded(call: Call, sheet: SheetDocument, studentId: string): void {
  // Only grades that are still in the gradebook count, so one for a wrong pupil can be deleted
  // first.
  if (resultsOf(call, sheet.id).some(({ data }) => data.gradeId && data.studentId === studentId)) {
    throw Refusal.field(
      "studentId",
      "Ten uczeń ma już w dzienniku ocenę z tego sprawdzianu. Sprawdź, czyja to karta; ocenę z poprawy dodaj w dzienniku ocen.",
    );
  }
}

function checkSettled({ data }: SheetDocument, { rows, open, extraPoints }: SheetResult): void {
  const isMissing =
    open.some(({ points }) => points === null) || (data.extraMax > 0 && extraPoints === null);
  if (isMissing || rows.some((row) => verdictOf(row) === "uncertain")) {
    throw new Refusal(
      409,
      "Najpierw rozstrzygnij wszystkie odpowiedzi i wpisz punkty za zadania otwarte.",
      "UNSETTLED",
    );
  }
}

const alreadyGraded = () =>
  new Refusal(409, "Ocena z tej karty jest już w dzienniku.", "ALREADY_GRADED");
