import { StudentHome } from "../../adventure/home/StudentHome";
import { useSchoolHome } from "../../adventure/home/useSchoolHome";
import { useSchool } from "../../core/school/SchoolContext";
import { firstName } from "../../core/text/personName";
import { useSchoolOverview } from "./useSchoolOverview";

export function PupilStart() {
  const { user } = useSchool().b;
  const overview = useSchoolOverview();
  const home = useSchoolHome();
  return <StudentHome firstName={firstName(user.name)} overview={overview} home={home} />;
}
