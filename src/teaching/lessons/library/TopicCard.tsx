/*
 * Renders one library topic as a list item with its title, subject, class levels, objectives, tags
 * and a button that opens it. TopicList passes in the topic and the callbacks, and the card keeps
 * no state of its own. Ticking the checkbox goes straight to the shared selection in `picked`,
 * which is also asked whether the box is ticked. The tag that sums up quizzes and tests comes from
 * setsText, whose empty result removes the tag.
 */
import { Icon } from "../../../core/kit/Icon";
import { plural } from "../../../core/text/plural";
import { gradeListLabel } from "../lessonHelpAddress";
import type { LibraryTopic } from "../libraryTopic";
import type { PickedTopics } from "../progress/usePickedTopics";

interface TopicCardProps {
  topic: LibraryTopic;
  /**
   * If undefined, the card has no checkbox and can only be opened.
   */
  picked: PickedTopics | undefined;
  onOpen: (topicId: string) => void;
}

export function TopicCard({ topic, picked, onOpen }: TopicCardProps) {
  const { topicId, title, subject, grades, objectives, hasLesson, exam8 } = topic;
  // An empty string is falsy, so a topic without quizzes and tests gets no empty list item.
  const sets = setsText(topic);
  return (
    <li>
      {picked && (
        <input
          type="checkbox"
          aria-label={`Wybierz temat: ${title}`}
          checked={picked.isPicked(topic)}
          onChange={(event) => picked.pick(topic, event.target.checked)}
        />
      )}
      <div>
        <h4>{title}</h4>
        <small>{`${subject} · ${gradeListLabel(grades)}`}</small>
        <p>{objectives}</p>
        <ul className="topic-tags">
          <li>{hasLesson ? "Scenariusz lekcji" : "Tylko zestawy zadań"}</li>
          {sets && <li>{sets}</li>}
          {exam8 && <li>Egzamin ósmoklasisty</li>}
        </ul>
      </div>
      <button
        type="button"
        id={`temat-${topicId}`}
        className="button text"
        aria-label={`Otwórz temat: ${title}`}
        onClick={() => onOpen(topicId)}
      >
        Otwórz
        <Icon name="ChevronRight" size={18} />
      </button>
    </li>
  );
}

/** For example "3 kartkówki i sprawdzian". Leaves out what the topic does not have. */
function setsText({ sets }: LibraryTopic): string {
  // Quizzes are counted, while for tests it only matters whether there is one. Two quizzes and a
  // test give "2 kartkówki i sprawdzian".
  const quizzes = sets.filter(({ type }) => type === "Kartkówka").length;
  const hasTest = sets.some(({ type }) => type === "Sprawdzian");
  // Without quizzes there is no number to show: the text is just "sprawdzian", or empty if there
  // is no test either.
  if (!quizzes) return hasTest ? "sprawdzian" : "";
  // The ending of the Polish noun depends on the number, so each variant lists the forms for one,
  // few and many. The words for the test stay the same in all three.
  const noun = hasTest
    ? plural(quizzes, "kartkówka i sprawdzian", "kartkówki i sprawdzian", "kartkówek i sprawdzian")
    : plural(quizzes, "kartkówka", "kartkówki", "kartkówek");
  return `${quizzes} ${noun}`;
}
