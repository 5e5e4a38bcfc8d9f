/*
 * Lists lessons planned from the library, with their state and two links each. `latestLessons`
 * decides which entries appear, and the component only formats them. One link opens the entry in
 * the register by the lesson's id, the other the lesson plan by class, subject and topic.
 */
import { Link } from "react-router";
import { Icon } from "../../../core/kit/Icon";
import { lessonHelpPath } from "../lessonHelpPath";
import type { TopicProgress } from "../libraryTopic";
import { lessonModeLabel } from "../scenario/lessonModes";
import { latestLessons } from "./topicProgress";

interface ProgressLessonsProps extends Pick<TopicProgress, "items"> {
  /**
   * The items do not carry the class or the subject, so both are passed in to build the link to
   * the plan.
   */
  classId: string;
  subject: string;
}

/** The latest lessons, each with links to its entry in the register and to its plan. */
export function ProgressLessons({ items, classId, subject }: ProgressLessonsProps) {
  // Instead of an empty list, the teacher reads how to plan a first lesson.
  if (!items.length) {
    return (
      <p className="note info">
        Otwórz temat i wybierz „Zaplanuj w dzienniku”, aby rozpocząć swój rozkład materiału.
      </p>
    );
  }
  // The link texts repeat in each row, so `aria-describedby` points to the lesson's title to tell
  // them apart. A mode without a label is shown as it is stored.
  return (
    <ol>
      {latestLessons(items).map(({ id, topicId, title, day, start, mode, completed }) => (
        <li key={id}>
          <Icon name={completed ? "CheckCircle2" : "Clock"} size={18} />
          <div>
            <b id={`lesson-${id}`}>{title}</b>
            <small>
              {`${day} · ${start} · ${lessonModeLabel(mode) ?? mode} · ${completed ? "Zrealizowana" : "Do realizacji"}`}
            </small>
            <Link
              className="button text"
              aria-describedby={`lesson-${id}`}
              to={`/app/lessons?${new URLSearchParams({ open: id })}`}
            >
              Wpis w dzienniku
            </Link>
            <Link
              className="button text"
              aria-describedby={`lesson-${id}`}
              to={lessonHelpPath({ classId, subject, topic: topicId })}
            >
              Scenariusz
            </Link>
          </div>
        </li>
      ))}
    </ol>
  );
}
