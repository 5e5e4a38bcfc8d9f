import { LibraryLessonLink } from "./LibraryLessonLink";
import type { RecordDataOf } from "./recordRules";
import "./CurriculumTopicLinks.css";

interface CurriculumTopicLinksProps {
  topics: NonNullable<RecordDataOf<"curriculum">["libraryTopics"]>;
  /** Empty for a scheme of no class. */
  classId: string;
}

/** The topics that a scheme of work took from the lesson library, each with the way to its lesson. */
export function CurriculumTopicLinks({ topics, classId }: CurriculumTopicLinksProps) {
  return (
    <section className="curriculum-topics">
      <h3>Kolejność tematów z biblioteki</h3>
      <ol translate="no">
        {topics.map(({ id, title }) => (
          <li key={id}>
            <LibraryLessonLink topicId={id} classId={classId}>
              {title}
            </LibraryLessonLink>
          </li>
        ))}
      </ol>
    </section>
  );
}
