import type { RecordDataOf } from "../recordRules";
import type { SchoolRecord } from "../schoolRecord";
import { LibraryLessonLink } from "./LibraryLessonLink";
import "./CurriculumTopicLinks.css";

/** The lesson library's topics in a curriculum, each with a link to its lesson. */
export function CurriculumTopicLinks({ record: { data, classId } }: { record: SchoolRecord }) {
  if (!Array.isArray(data.libraryTopics)) return null;
  const topics: NonNullable<RecordDataOf<"curriculum">["libraryTopics"]> = data.libraryTopics;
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
