import { Link } from "react-router";
import { hasScreen } from "../../core/addresses";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import type { RecordDataOf } from "./recordRules";
import "./CurriculumTopicLinks.css";

interface CurriculumTopicLinksProps {
  topics: NonNullable<RecordDataOf<"curriculum">["libraryTopics"]>;
  /** Empty for a scheme of no class. */
  classId: string;
}

/** The topics that a scheme of work took from the lesson library, each with the way to its lesson. */
export function CurriculumTopicLinks({ topics, classId }: CurriculumTopicLinksProps) {
  const { role } = useSchool().b.user;
  const isLinked = teachingStaffRoles.includes(role) && hasScreen("/app/lekcje");
  return (
    <section className="curriculum-topics">
      <h3>Kolejność tematów z biblioteki</h3>
      <ol translate="no">
        {topics.map(({ id, title }) => (
          <li key={id}>
            {isLinked ? (
              <Link to={`/app/lekcje?${new URLSearchParams({ classId, topic: id })}`}>{title}</Link>
            ) : (
              title
            )}
          </li>
        ))}
      </ol>
    </section>
  );
}
