import type { SchoolClass } from "../../core/school/bootstrap";
import type { ClassificationSubject, ClassificationType } from "./classificationStatement";

// untranslated: suggested names, which the school can change
export const statementTitles: Record<ClassificationType, string> = {
  MIDYEAR: "Klasyfikacja śródroczna",
  ANNUAL: "Klasyfikacja roczna",
};

/** The default period of a new statement. */
export function periodOf(year: string, type: ClassificationType): { from: string; to: string } {
  const [first = "", second = ""] = year.split("/");
  return { from: `${first}-09-01`, to: `${second}-${type === "MIDYEAR" ? "01-31" : "06-30"}` };
}

/** The first subject of a new statement. The youngest classes have no separate subjects. */
export function firstSubject(schoolClass: SchoolClass | undefined): ClassificationSubject {
  const isEarlyEducation = schoolClass !== undefined && schoolClass.grade <= 3;
  return {
    id: crypto.randomUUID(),
    name: isEarlyEducation ? "Edukacja wczesnoszkolna" : "Matematyka",
    // Older pupils have another teacher for each subject, and only that one may enter its grades.
    teacherId: isEarlyEducation ? schoolClass.teacherId : "",
    mode: isEarlyEducation ? "DESCRIPTIVE" : "NUMERIC",
  };
}
