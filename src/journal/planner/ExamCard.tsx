import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { useSchool } from "../../core/school/SchoolContext";
import { examHours, type PlannerExam } from "./plannerWeek";

interface ExamCardProps {
  exam: PlannerExam;
  /** The day that this card is shown on. A test can last several days. */
  day: string;
}

/** An online test. It is shown above the lessons, where it is easy to see. */
export function ExamCard({ exam, day }: ExamCardProps) {
  const { classes } = useSchool().b;
  const { id, classId, title, done } = exam;
  return (
    <Link
      className={done ? "plan-item" : "plan-item test"}
      to={`/app/exams?${new URLSearchParams({ open: id })}`}
    >
      <span className="plan-time">
        <Icon name={done ? "Check" : "ClipboardCheck"} size={14} />
        {examHours(exam, day)}
      </span>
      <b translate="no">{title}</b>
      <small>
        <span translate="no">{classes.find((entry) => entry.id === classId)?.name}</span>
        {done ? " · sprawdzian oddany" : " · sprawdzian online"}
      </small>
    </Link>
  );
}
