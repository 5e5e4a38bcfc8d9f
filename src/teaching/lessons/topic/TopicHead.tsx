import type { RefObject } from "react";
import { Link } from "react-router";
import { Icon } from "../../../core/kit/Icon";
import type { LibraryTopic, TopicSetSummary } from "../libraryTopic";
import { subjectIcon } from "../subjectIcons";

interface TopicHeadProps {
  topic: LibraryTopic;
  heading: RefObject<HTMLHeadingElement | null>;
}

/** What the topic is about, with its ready quizzes and test. */
export function TopicHead({ topic, heading }: TopicHeadProps) {
  const { subject, unit, objectives, sets } = topic;
  return (
    <div className="lesson-top">
      <header className="lesson-title">
        <span>
          <Icon name={subjectIcon(subject)} size={30} />
        </span>
        <div>
          <p className="eyebrow">{[subject, unit].filter(Boolean).join(" · ")}</p>
          <h2 ref={heading} tabIndex={-1}>
            {topic.title}
          </h2>
          <p className="lead">{objectives}</p>
        </div>
      </header>
      {sets.length > 0 && (
        <section className="lesson-sets" aria-labelledby="lesson-sets">
          <h3 id="lesson-sets">Gotowe kartkówki i sprawdzian</h3>
          <ul>
            {sets.map((set) => (
              <li key={set.id}>
                <SetLink set={set} title={topic.title} />
              </li>
            ))}
          </ul>
          <p className="muted">
            Zestaw otworzy się w bibliotece: zobaczysz arkusz ucznia, klucz nauczyciela i wariant B.
          </p>
        </section>
      )}
    </div>
  );
}

function SetLink({ set, title }: { set: TopicSetSummary; title: string }) {
  const { id, type, level, questionCount, points, duration } = set;
  const isTest = type === "Sprawdzian";
  return (
    <>
      <Link
        to={`/app/questionbank?${new URLSearchParams({ open: id })}`}
        aria-label={
          isTest ? `Otwórz: Sprawdzian, ${title}` : `Otwórz: Kartkówka · ${level}, ${title}`
        }
      >
        {isTest ? type : `Kartkówka · ${level}`}
      </Link>
      <small>{`${questionCount} zadań · ${points} pkt · ${duration} min`}</small>
    </>
  );
}
