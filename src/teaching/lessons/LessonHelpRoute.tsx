import { EmptyState } from "../../core/kit/EmptyState";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { LessonHelpPage } from "./LessonHelpPage";

export function LessonHelpRoute() {
  const { role } = useSchool().b.user;
  if (teachingStaffRoles.includes(role)) return <LessonHelpPage />;
  return (
    <EmptyState
      title="Pomoc w lekcji"
      text="Scenariusze lekcji i prace domowe są dostępne dla nauczycieli i dyrekcji szkoły."
    />
  );
}
