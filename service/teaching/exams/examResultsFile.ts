/*
 * Exports an exam's results as a table with one row for each pupil on the roster, in roster order.
 * The questions and the grade scale are read once and handed to `showPupil` for each row, which
 * supplies the attempt, score and proposed grade.
 */
import { formatExamPercent } from "../../../src/teaching/exams/scoreRules";
import { csvFile } from "../../files/csvFile";
import type { Call } from "../../http/call";
import { isKind } from "../../store/records";
import { questionsOf, readManagedExam } from "./examStore";
import { gradeScaleOf } from "./gradeScale";
import { showPupil } from "./showExams";

const workLabels = { RUNNING: "W trakcie", SUBMITTED: "Oddano" };

/** A CSV file for the teacher with each pupil's points, proposed grade and actual grade. */
export function examResultsFile(call: Call<"id">): Response {
  const { store, school } = call;
  const exam = readManagedExam(call);
  const questions = questionsOf(store, school.id, exam);
  const { scale } = gradeScaleOf(store, school.id);
  const gradeOf = (id = "") => {
    // The grade comes from the gradebook record, not from the proposal, so the last two columns
    // can differ.
    const grade = store.records.find(school.id, id);
    return grade && isKind(grade, "grades") ? grade.data.value : "";
  };
  const head = ["Uczeń", "Praca", "Punkty", "Maksimum", "Wynik", "Propozycja oceny", "Ocena"];
  const rows = exam.data.roster.map((studentId) => {
    const { name, attempt, suggestion } = showPupil(call, exam, studentId, { questions, scale });
    // These cells must stay in the order of the labels in `head`, since nothing else links them.
    return [
      name,
      call.translate(attempt ? workLabels[attempt.status] : "Nie rozpoczęto"),
      attempt?.score ?? "",
      exam.data.maximumPoints,
      suggestion ? formatExamPercent(suggestion.percent) : "",
      suggestion?.grade ?? "",
      gradeOf(attempt?.gradeId),
    ];
  });
  return csvFile([head.map((label) => call.translate(label)), ...rows]);
}
