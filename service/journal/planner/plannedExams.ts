import { isFamily } from "../../../src/core/school/roles";
import { warsawDateTime } from "../../../src/core/time/dates";
import type { PlannerExam } from "../../../src/journal/planner/plannerWeek";
import type { Call } from "../../http/call";
import { visibleTo } from "../../rights";
import {
  type ExamDocument,
  examsIn,
  findAttempt,
  isAttemptRunning,
  maySeeExam,
} from "../../teaching/exams/examStore";

/** The online exams that are open on at least one of these days. */
export function plannedExams(call: Call, from: string, to: string, classId: string): PlannerExam[] {
  const { store, school, user } = call;
  const visible = visibleTo(store, user);
  const haveAllTaken = (exam: ExamDocument) =>
    exam.data.roster.filter(visible.hasPupil).every((pupilId) => {
      const attempt = findAttempt(store, school.id, exam.id, pupilId);
      return attempt !== undefined && !isAttemptRunning(exam, attempt);
    });
  return examsIn(store)
    .list(school.id)
    .filter((exam) => {
      const { classId: examClassId, status } = exam.data;
      return (
        status !== "CANCELLED" &&
        (!classId || examClassId === classId) &&
        maySeeExam(user, visible, exam)
      );
    })
    .map((exam) => ({
      id: exam.id,
      classId: exam.data.classId,
      title: exam.data.title,
      opens: warsawDateTime(new Date(exam.data.opensAt)),
      closes: warsawDateTime(new Date(endOf(exam))),
      done: isFamily(user.role) && haveAllTaken(exam),
    }))
    .filter(({ opens, closes }) => opens.slice(0, 10) <= to && from <= closes.slice(0, 10))
    .sort((one, other) => one.opens.localeCompare(other.opens));
}

/** The teacher may have closed the exam early. */
function endOf({ data: { closesAt, decisions } }: ExamDocument): string {
  const closing = decisions.find(({ action }) => action === "CLOSE");
  return closing && closing.at < closesAt ? closing.at : closesAt;
}
