import type { ReactNode } from "react";
import { namedChoices } from "../../core/forms/Options";
import { FilterDate } from "../../core/lists/FilterDate";
import { FilterSelect } from "../../core/lists/FilterSelect";
import { useSchool } from "../../core/school/SchoolContext";
import type { GradebookFilters, GradeRecord } from "./gradebookRows";
import "./GradebookFilterCard.css";

interface GradebookFilterCardProps {
  filters: GradebookFilters;
  onChange: (changed: Partial<GradebookFilters>) => void;
  /** All loaded grades, not only the filtered ones, so that every subject can be selected. */
  grades: readonly GradeRecord[];
}

export function GradebookFilterCard({ filters, onChange, grades }: GradebookFilterCardProps) {
  const { b } = useSchool();
  const subjects = new Set<string>(grades.map((grade) => grade.data.subject));
  // The selected subject stays in the list even if its last grade has been removed.
  if (filters.subject) subjects.add(filters.subject);
  const bind = (key: keyof GradebookFilters) => ({
    value: filters[key],
    onValue: (value: string) => onChange({ [key]: value }),
  });

  return (
    <div className="card gradebook-filters">
      <Filter name="Klasa">
        <FilterSelect
          label="Klasa"
          short="Klasa"
          all="Wszystkie dostępne"
          choices={namedChoices(b.classes)}
          {...bind("classId")}
        />
      </Filter>
      <Filter name="Przedmiot">
        <FilterSelect
          label="Przedmiot"
          short="Przedmiot"
          all="Wszystkie przedmioty"
          choices={[...subjects]}
          {...bind("subject")}
        />
      </Filter>
      <Filter name="Od">
        <FilterDate label="Od" {...bind("from")} />
      </Filter>
      <Filter name="Do">
        <FilterDate label="Do" {...bind("to")} />
      </Filter>
    </div>
  );
}

/** A filter with its name above it. On a phone, the name is inside the field instead. */
function Filter({ name, children }: { name: string; children: ReactNode }) {
  return (
    // biome-ignore lint/a11y/noLabelWithoutControl: the field is among its children.
    <label className="field">
      <span>{name}</span>
      {children}
    </label>
  );
}
