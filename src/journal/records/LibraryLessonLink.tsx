import { Link } from "react-router";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";

interface LibraryLessonLinkProps {
  topicId: string;
  /** Empty for a record of no class. */
  classId: string;
  children: string;
}

/** The way to a topic's lesson in the library; for those who don't teach it is only a text. */
export function LibraryLessonLink({ topicId, classId, children }: LibraryLessonLinkProps) {
  const { role } = useSchool().b.user;
  if (!teachingStaffRoles.includes(role)) return children;
  return (
    <Link to={`/app/lekcje?${new URLSearchParams({ classId, topic: topicId })}`}>{children}</Link>
  );
}
