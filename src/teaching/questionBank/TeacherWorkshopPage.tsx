import { useLocation } from "react-router";
import { EmptyState } from "../../core/kit/EmptyState";
import { Tabs } from "../../core/kit/Tabs";
import { useFilters } from "../../core/lists/useFilters";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { QuestionBankPanel } from "./QuestionBankPanel";
import { ReadySetLibrary } from "./ReadySetLibrary";
import "./TeacherWorkshopPage.css";

const libraries = { sets: "Gotowe zestawy", own: "Moje pytania" } as const;
const icons = { sets: "BookOpen", own: "Layers" } as const;

/** Teachers prepare tests here, from ready sets and from their own questions. */
export function TeacherWorkshopPage() {
  const { role } = useSchool().b.user;
  return teachingStaffRoles.includes(role) ? (
    <Workshop />
  ) : (
    <EmptyState title="Warsztat nauczyciela" />
  );
}

function Workshop() {
  const { search } = useLocation();
  const { filters, change } = useFilters<{ library: keyof typeof libraries }>({ library: "sets" });
  return (
    <>
      <div className="workshop-tabs">
        <Tabs
          label="Wybór biblioteki"
          tabs={libraries}
          icons={icons}
          value={filters.library}
          onValue={(library) => change({ library })}
        />
      </div>
      {filters.library === "sets" ? (
        // The key resets the library when another link to a set or a search is opened.
        <ReadySetLibrary key={search} />
      ) : (
        <QuestionBankPanel />
      )}
    </>
  );
}
