import { StudentHome } from "../../adventure/home/StudentHome";
import { useLoad } from "../../core/loading/useLoad";
import { useSchool } from "../../core/school/SchoolContext";
import { firstName } from "../../core/text/personName";
import type { SchoolOverview } from "./schoolOverview";
import { useSchoolHome } from "./useSchoolHome";

export function PupilStart() {
  const { user } = useSchool().b;
  const overview = useLoad<SchoolOverview>("/school/overview", { on: ["vs:school"] });
  return (
    <div className="school-hub">
      <StudentHome first={firstName(user.name)} overview={overview.data} home={useSchoolHome()} />
    </div>
  );
}
