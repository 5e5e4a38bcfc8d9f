import { StudentHome } from "../../adventure/home/StudentHome";
import { useSchoolHome } from "../../adventure/home/useSchoolHome";
import { useLoad } from "../../core/loading/useLoad";
import { useSchool } from "../../core/school/SchoolContext";
import { firstName } from "../../core/text/personName";
import type { SchoolOverview } from "./schoolOverview";

export function PupilStart() {
  const { user } = useSchool().b;
  const overview = useLoad<SchoolOverview>("/school/overview", { on: ["vs:school"] });
  return (
    <div className="school-hub">
      <StudentHome first={firstName(user.name)} overview={overview.data} home={useSchoolHome()} />
    </div>
  );
}
