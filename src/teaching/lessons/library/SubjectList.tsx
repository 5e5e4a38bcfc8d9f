import { Icon } from "../../../core/kit/Icon";
import { plural } from "../../../core/text/plural";
import type { LibraryTopicList } from "../libraryTopic";
import { subjectIcon } from "../subjectIcons";

interface SubjectListProps {
  subjects: LibraryTopicList["subjects"];
  chosen: string;
  onChoose: (subject: string) => void;
}

export function SubjectList({ subjects, chosen, onChoose }: SubjectListProps) {
  return (
    <ul>
      {subjects.map(({ subject, topics, lessons }) => (
        <li key={subject}>
          <button type="button" aria-pressed={subject === chosen} onClick={() => onChoose(subject)}>
            <Icon name={subjectIcon(subject)} size={20} />
            <span>
              <b>{subject}</b>
              <small>
                {`${topics} ${plural(topics, "temat", "tematy", "tematów")} · ${lessons} ${plural(lessons, "scenariusz", "scenariusze", "scenariuszy")}`}
              </small>
            </span>
            {subject === chosen && <Icon name="Check" size={18} />}
          </button>
        </li>
      ))}
    </ul>
  );
}
