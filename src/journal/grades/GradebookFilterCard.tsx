import { Field } from "../../core/forms/Field";
import { namedChoices } from "../../core/forms/Options";
import { useSchool } from "../../core/school/SchoolContext";
import type { GradebookFilters, GradeRecord } from "./gradebookRows";
import "./GradebookFilterCard.css";

interface GradebookFilterCardProps {
  filters: GradebookFilters;
  onChange: (filters: GradebookFilters) => void;
  /** All loaded grades: narrowing the table never narrows the choice of subjects. */
  grades: readonly GradeRecord[];
}

export function GradebookFilterCard({ filters, onChange, grades }: GradebookFilterCardProps) {
  const { b } = useSchool();
  const subjects = new Set<string>(grades.map((grade) => grade.data.subject));
  // The last grade of the chosen subject may go while it is chosen.
  if (filters.subject) subjects.add(filters.subject);
  const bind = (key: keyof GradebookFilters) => ({
    value: filters[key],
    onValue: (value: string) => onChange({ ...filters, [key]: value }),
  });

  return (
    <div className="card gradebook-filters">
      <Field
        label="Klasa"
        {...bind("classId")}
        choices={[{ value: "", label: "Wszystkie dostępne" }, ...namedChoices(b.classes)]}
      />
      <Field
        label="Przedmiot"
        {...bind("subject")}
        choices={[{ value: "", label: "Wszystkie przedmioty" }, ...subjects]}
      />
      <Field label="Od" type="date" {...bind("from")} />
      <Field label="Do" type="date" {...bind("to")} />
    </div>
  );
}
