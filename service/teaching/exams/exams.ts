import type { ApiModule } from "../../http/api";
import { approveExamGrade } from "./approveExamGrade";
import { examResultsFile } from "./examResultsFile";
import { manageExam } from "./manageExam";
import { planExam } from "./planExam";
import { listExams, showExam } from "./showExams";
import { saveAttempt, showOwnAttempt, startAttempt } from "./takeExam";

/** After a lost answer the same decision may come with what the screen has read since. */
const repeated = { incidental: ["version"] };

/** Timed tests of a class: planned, written, released and, grade by grade, put into the gradebook. */
export const exams: ApiModule = (api) => {
  api.get("/exams", listExams);
  api.post("/exams", planExam);
  api.get("/exams/:id", showExam);
  api.get("/exams/:id/results.csv", examResultsFile);
  api.post("/exams/:id/start", startAttempt);
  api.post("/exams/:id/attempt", saveAttempt, { asItStands: showOwnAttempt });
  api.post("/exams/:id/manage", manageExam, repeated);
  api.post("/exams/:id/grade", approveExamGrade, repeated);
};
