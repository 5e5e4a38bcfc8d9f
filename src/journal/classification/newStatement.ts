import type { SchoolClass } from "../../core/school/bootstrap";
import type { ClassificationSubject, ClassificationType } from "./classificationStatement";

// untranslated: the school's own names for its statements, to be changed at will
export const statementTitles: Record<ClassificationType, string> = {
  MIDYEAR: "Klasyfikacja śródroczna",
  ANNUAL: "Klasyfikacja roczna",
};

/** What a new statement covers, unless the school says otherwise. */
export function periodOf(year: string, type: ClassificationType): { from: string; to: string } {
  const [first = "", second = ""] = year.split("/");
  return { from: `${first}-09-01`, to: `${second}-${type === "MIDYEAR" ? "01-31" : "06-30"}` };
}

/** The subject that a new statement begins with; the youngest classes are not taught by subjects. */
export function firstSubject(first: SchoolClass | undefined): ClassificationSubject {
  const isYoung = first !== undefined && first.grade <= 3;
  return {
    id: crypto.randomUUID(),
    name: isYoung ? "Edukacja wczesnoszkolna" : "Matematyka",
    teacherId: first?.teacherId ?? "",
    mode: isYoung ? "DESCRIPTIVE" : "NUMERIC",
  };
}
