import { Icon } from "../../../core/kit/Icon";
import { teachingStaffRoles } from "../../../core/school/roles";
import { useSchool } from "../../../core/school/SchoolContext";
import type { SchoolRecord } from "../schoolRecord";
import { LibraryLessonLink } from "./LibraryLessonLink";
import "./LessonPlanLink.css";

/** A teacher's link from a lesson to its plan in the lesson library. */
export function LessonPlanLink({ record: { data, classId } }: { record: SchoolRecord }) {
  const { role } = useSchool().b.user;
  if (!teachingStaffRoles.includes(role) || typeof data.libraryTopicId !== "string") return null;
  return (
    <p className="lesson-plan-link">
      <Icon name="Presentation" size={18} />
      <LibraryLessonLink topicId={data.libraryTopicId} classId={classId}>
        Scenariusz lekcji
      </LibraryLessonLink>
    </p>
  );
}
