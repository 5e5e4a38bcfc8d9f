import { inHistory } from "../../history";
import type { ApiModule } from "../../http/api";
import { approveExamGrade } from "./approveExamGrade";
import { examResultsFile } from "./examResultsFile";
import { manageExam } from "./manageExam";
import { planExam } from "./planExam";
import { listExams, showExam } from "./showExams";
import { saveAttempt, showOwnAttempt, startAttempt } from "./takeExam";

/**
 * Keys that may differ when the client repeats a request. After a lost response, it may send the
 * same decision with a newer version.
 */
const ignoredKeys = ["version"];

/**
 * Online exams with a time limit: planning and taking them, releasing results, and adding grades to
 * the gradebook.
 */
export const exams: ApiModule = (api) => {
  api.get("/exams", listExams);
  api.post("/exams", { history: inHistory("exams", "dodano"), activity: "exam" }, planExam);
  api.get("/exams/:id", showExam);
  api.get("/exams/:id/results.csv", examResultsFile);
  api.post("/exams/:id/start", { history: false, activity: "exam" }, startAttempt);
  api.post(
    "/exams/:id/attempt",
    { history: false, activity: "exam", onRepeat: showOwnAttempt },
    saveAttempt,
  );
  api.post(
    "/exams/:id/manage",
    { history: inHistory("exams", "zmieniono"), activity: "exam", ignoredKeys },
    manageExam,
  );
  api.post(
    "/exams/:id/grade",
    { history: inHistory("exams", "zatwierdzono ocenę"), activity: "exam", ignoredKeys },
    approveExamGrade,
  );
};
