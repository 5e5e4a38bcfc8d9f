import { groupBy } from "../../core/lists/groupBy";
import type { ConflictingLesson, SeriesPreview } from "./lessonSeries";

const reasonTexts: Record<ConflictingLesson["reason"], string> = {
  class: "Klasa ma wtedy lekcję:",
  teacher: "Ten nauczyciel ma wtedy lekcję:",
  room: "Ta sala jest wtedy zajęta:",
};

interface SeriesConflictsProps extends Pick<SeriesPreview, "items"> {
  daysOff: readonly string[];
}

/**
 * Lists the conflicts and days off of a series. Each conflict is listed once, with all its days.
 */
export function SeriesConflicts({ items, daysOff }: SeriesConflictsProps) {
  const conflictingLessons = items.flatMap(({ data, conflictsWith = [] }) =>
    conflictsWith.map((lesson) => ({ day: data.day, lesson })),
  );
  const conflicts = groupBy(conflictingLessons, ({ lesson }) => Object.values(lesson).join());
  if (!conflicts.size && !daysOff.length) return null;

  return (
    <ul className="series-conflicts">
      {[...conflicts].map(([key, [first, ...more]]) => {
        const { reason, subject, start, end } = first.lesson;
        return (
          <li key={key}>
            <span>{reasonTexts[reason]}</span> <span>{subject}</span>
            {`, ${start}–${end}`}
            <Days days={[first, ...more].map(({ day }) => day)} />
          </li>
        );
      })}
      {daysOff.length > 0 && (
        <li>
          <span>Wolne od zajęć</span>
          <Days days={daysOff} />
        </li>
      )}
    </ul>
  );
}

const Days = ({ days }: { days: readonly string[] }) => (
  <small className="muted">
    {days.map((day, index) => (
      <span key={day}>{index ? `, ${day}` : day}</span>
    ))}
  </small>
);
