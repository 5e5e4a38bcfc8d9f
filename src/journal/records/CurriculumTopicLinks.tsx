import { LibraryLessonLink } from "./LibraryLessonLink";
import type { RecordDataOf } from "./recordRules";
import "./CurriculumTopicLinks.css";

interface CurriculumTopicLinksProps {
  topics: NonNullable<RecordDataOf<"curriculum">["libraryTopics"]>;
  /** Empty if the curriculum belongs to no class. */
  classId: string;
}

/** The lesson library's topics in a curriculum, each with a link to its lesson. */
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
