import { useId } from "react";
import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { leadershipRoles, teachingStaffRoles } from "../../core/school/roles";
import { roomText } from "../../core/school/roomText";
import { useSchool } from "../../core/school/SchoolContext";
import type { PlannerDialog, PlannerLesson } from "./plannerWeek";

interface LessonCardProps {
  lesson: PlannerLesson;
  onOpen: (dialog: PlannerDialog) => void;
}

export function LessonCard({ lesson, onOpen }: LessonCardProps) {
  const { user, classes, staff } = useSchool().b;
  const { id, classId, data, changed, cancelled, substitution } = lesson;
  const subjectId = useId();
  const teacher = staff.find((member) => member.id === data.teacherId)?.name;
  const teaches = teachingStaffRoles.includes(user.role);
  const classNames = [
    "plan-lesson",
    changed && "changed",
    cancelled && "cancelled",
    teaches && data.teacherId !== user.id && "others",
  ];
  return (
    <article className={classNames.filter(Boolean).join(" ")} aria-labelledby={subjectId}>
      <span className="plan-time">
        <Icon name="Clock" size={14} />
        {`${data.start}–${data.end}`}
      </span>
      <h3 id={subjectId}>{data.subject}</h3>
      <p className="plan-topic" translate="no">
        {data.title}
      </p>
      <div className="plan-facts">
        <small className="plan-place">
          <b translate="no">{classes.find((entry) => entry.id === classId)?.name}</b>
          {data.room && (
            <>
              {" · "}
              {roomText(data.room)}
            </>
          )}
        </small>
        <small className="plan-teacher" translate={teacher ? "no" : undefined}>
          {teacher ?? "Nauczyciel"}
        </small>
        {teaches && !cancelled && (
          <Link
            className="plan-attendance"
            aria-describedby={subjectId}
            to={`/app/attendance-session?${new URLSearchParams({ lesson: id })}`}
          >
            Obecność
            <Icon name="ArrowRight" size={14} />
          </Link>
        )}
      </div>
      {changed && (
        <div className="plan-change">
          <p>
            <Icon name="Repeat2" size={14} />
            {cancelled ? "Lekcja odwołana" : "Zastępstwo / zmiana sali"}
          </p>
          <small translate="no">{substitution?.data.reason}</small>
        </div>
      )}
      {leadershipRoles.includes(user.role) && (
        <button
          type="button"
          className="button text"
          aria-describedby={subjectId}
          onClick={() => onOpen({ shows: "change", lesson })}
        >
          {changed ? "Edytuj zmianę" : "Zmień"}
        </button>
      )}
    </article>
  );
}
