import { useSchool } from "../../core/school/SchoolContext";
import { ExamStateBadge } from "./ExamStateBadge";
import { type Exam, examGradeCategory, formatExamDateTime } from "./exam";

export function ExamHead({ exam }: { exam: Exam }) {
  const schoolClass = useSchool().b.classes.find(({ id }) => id === exam.classId);
  const { title, state, subject, questionCount, maximumPoints, opensAt, closesAt } = exam;
  return (
    <header className="exam-head">
      <h1 translate="no">{title}</h1>
      <ExamStateBadge state={state} />
      <p>
        {subject}
        {schoolClass && <span translate="no">{` · ${schoolClass.name}`}</span>}
        {" · "}
        {examGradeCategory(exam.category)}
        {" · "}
        {`${questionCount} pytań wyboru`}
        {" · "}
        {`${maximumPoints} pkt`}
      </p>
      <p>
        {`${formatExamDateTime(opensAt)} — ${formatExamDateTime(closesAt)}`}
        {" · "}
        {`maks. ${exam.duration} min`}
      </p>
    </header>
  );
}
