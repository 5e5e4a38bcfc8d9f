import { Link } from "react-router";
import { teachingStaffRoles } from "../../../core/school/roles";
import { useSchool } from "../../../core/school/SchoolContext";

interface LibraryLessonLinkProps {
  topicId: string;
  /** Empty if the record belongs to no class. */
  classId: string;
  children: string;
}

/** For teaching staff, a link to the topic's lesson in the library; for others, only the text. */
export function LibraryLessonLink({ topicId, classId, children }: LibraryLessonLinkProps) {
  const { role } = useSchool().b.user;
  if (!teachingStaffRoles.includes(role)) return children;
  return (
    <Link to={`/app/lekcje?${new URLSearchParams({ classId, topic: topicId })}`}>{children}</Link>
  );
}
