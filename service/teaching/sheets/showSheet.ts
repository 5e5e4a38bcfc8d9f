import { sumValues } from "../../../src/core/sumValues";
import { gradeForPercent } from "../../../src/teaching/exams/gradeScale";
import { sheetScorePercent } from "../../../src/teaching/exams/scoreRules";
import type {
  AnswerSheet,
  SheetPupil,
  SheetResult,
  SheetSummary,
} from "../../../src/teaching/sheets/answerSheet";
import { pointsOfRow, type SheetRow } from "../../../src/teaching/sheets/sheetAnswers";
import type { Call } from "../../http/call";
import { visibleTo } from "../../rights";
import { gradeScaleOf } from "../exams/gradeScale";
import { contentDigest } from "./sheetSets";
import { type ResultDocument, resultsOf, type SheetDocument } from "./sheetStore";

function factsOf({ store }: Call, { id, data }: SheetDocument) {
  const { title, category, subject, classId, tasks, extraMax } = data;
  const openCount = tasks.filter(({ correct }) => correct === null).length;
  return {
    id,
    title,
    category,
    subject,
    className: store.people.schoolClass(classId)?.name ?? "",
    questionCount: tasks.length - openCount,
    openCount,
    maxPoints: sumValues(tasks.map(({ points }) => points)) + extraMax,
    versionHash8: contentDigest(title, tasks).slice(0, 8),
  };
}

export function summarize(call: Call, sheet: SheetDocument): SheetSummary {
  const results = resultsOf(call, sheet.id);
  return {
    ...factsOf(call, sheet),
    graded: results.filter(({ data }) => data.gradeId).length,
    results: results.length,
    createdAt: sheet.createdAt,
  };
}

export function showSheet(call: Call, sheet: SheetDocument): AnswerSheet {
  const { variant, tasks, structured, extraMax } = sheet.data;
  return { ...factsOf(call, sheet), variant, tasks, structured, extraMax };
}

/** The pupils of the class with their numbers in the register. */
export const numberedPupils = ({ store, user }: Call, classId: string): SheetPupil[] =>
  visibleTo(store, user)
    .pupilsOf(classId)
    .map(({ id, name }, index) => ({ id, name, number: index + 1 }));

/** Returns a function that shows a result with the grade that the school's scale proposes. */
export function resultFormatter(call: Call, sheet: SheetDocument) {
  const { maxPoints } = factsOf(call, sheet);
  const roster = numberedPupils(call, sheet.data.classId);
  const { scale } = gradeScaleOf(call.store, call.school.id);

  return function showResult({ id, version, data }: ResultDocument): SheetResult {
    const rows = sheet.data.tasks.flatMap(({ n, correct, points, options }): SheetRow[] => {
      if (correct === null) return [];
      const mark = data.marks[n] ?? { state: "UNCERTAIN", scanned: [] };
      const labels = { row: String(n), label: String(n) };
      const teacher = data.corrections[n];
      return [{ ...labels, ...mark, teacher, correct, max: points, options: options.length }];
    });
    const open = sheet.data.tasks
      .filter(({ correct }) => correct === null)
      .map(({ n, points: max, prompt }) => ({
        n,
        points: data.openPoints[n] ?? null,
        max,
        prompt,
      }));
    const score =
      sumValues(rows.map((row) => pointsOfRow(row))) +
      sumValues(open.map(({ points }) => points ?? 0)) +
      (data.extraPoints ?? 0);
    const percent = sheetScorePercent(score, maxPoints);
    const suggested = roster.find(({ number }) => number === data.studentNumber)?.id ?? "";
    const studentId = data.studentId || suggested;
    return {
      id,
      version,
      status: data.gradeId ? "GRADED" : "DRAFT",
      rows,
      open,
      extraPoints: data.extraPoints,
      studentId: data.studentId,
      suggestedStudentId: suggested,
      studentNumber: data.studentNumber,
      maxPoints,
      warnings: data.warnings,
      // Also works for pupils who have left the class since.
      studentName: studentId ? call.store.people.nameOf(studentId) : "",
      score,
      percent,
      suggestedGrade: gradeForPercent(percent, scale),
    };
  };
}
