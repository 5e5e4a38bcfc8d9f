import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { roomText } from "../../core/school/roomText";
import { ClassLabel } from "./ClassLabel";
import type { LessonState } from "./lessonStates";
import { lessonLook } from "./lessonSubjects";
import { hourWithoutZero } from "./timeLabels";

interface TeacherLessonRowProps {
  state: LessonState;
  /** The lesson's index in the day. */
  index: number;
}

export function TeacherLessonRow({ state, index }: TeacherLessonRowProps) {
  const { lesson, isCurrent, isNext, isPast } = state;
  const { id, start, end, subject, classId, className, title, room, cancelled, registered } =
    lesson;
  const { icon, tone } = lessonLook(subject, index);
  const cssClasses = [
    "day-lesson",
    (isCurrent || isNext) && "highlighted",
    isPast && "past",
    cancelled && "cancelled",
  ];
  const helpQuery = new URLSearchParams({ classId, subject, q: title });

  return (
    <li className={cssClasses.filter(Boolean).join(" ")} aria-current={isCurrent || undefined}>
      <span className="day-lesson-time">
        <b>{hourWithoutZero(start)}</b>
        <span>{` – ${hourWithoutZero(end)}`}</span>
      </span>
      <span className={`day-lesson-icon tone-${tone}`}>
        <Icon name={icon} size={20} />
      </span>
      <div className="day-lesson-about">
        <p>
          <b>{subject}</b> <StateBadge state={state} />
        </p>
        <p>
          <span className="day-lesson-class">
            <ClassLabel name={className} />
          </span>
          <span className="day-lesson-title">
            {" • "}
            <span translate="no">{title}</span>
          </span>
          {room && (
            <span className="day-lesson-room">
              {" • "}
              {roomText(room)}
            </span>
          )}
        </p>
      </div>
      {!cancelled && (
        <span className="day-lesson-links">
          <Link
            to={`/app/lekcje?${helpQuery}`}
            aria-label={`Pomoc w lekcji: ${subject} ${className}`}
          >
            <Icon name="Presentation" size={18} />
            <span>Pomoc w lekcji</span>
          </Link>
          <Link
            to={`/app/attendance-session?lesson=${encodeURIComponent(id)}`}
            aria-label={`Frekwencja: ${subject} ${className}`}
            className={registered ? "registered" : undefined}
            title={registered ? "Obecność zapisana" : undefined}
          >
            <Icon name="ClipboardCheck" size={18} />
            <span>Frekwencja</span>
          </Link>
          <Icon name={registered ? "ClipboardCheck" : "ChevronRight"} size={18} />
        </span>
      )}
    </li>
  );
}

/** Shows the first status that applies. */
function StateBadge({ state }: { state: LessonState }) {
  const { lesson, isCurrent, isNext, isPast, startsIn } = state;
  if (lesson.cancelled) return <span className="badge">Odwołana</span>;
  if (isCurrent) return <span className="badge highlighted">Trwa teraz</span>;
  if (startsIn !== undefined) {
    return <span className="badge highlighted">{`Za ${startsIn} min`}</span>;
  }
  if (isNext) return <span className="badge highlighted">Następna</span>;
  if (lesson.changed) return <span className="badge warn">Zastępstwo</span>;
  return (
    isPast && (
      <Icon name="Check" size={18} role="img" aria-label="Lekcja odbyta" aria-hidden={false} />
    )
  );
}
