import { useState } from "react";
import { type Choice, withStored } from "../../core/forms/Options";
import { Icon } from "../../core/kit/Icon";
import type { SchoolClass } from "../../core/school/bootstrap";
import { difficultyLevels } from "../../journal/records/recordOptions";
import { classAndLevelChoices } from "../lessons/classAndLevelChoices";
import { schoolLevelName, schoolLevels } from "../lessons/schoolLevels";
import { BarField } from "./BarField";
import { type LibraryFilters, withClass } from "./libraryFilters";
import { readySetTypes } from "./readySet";
import "./LibraryFilterBar.css";

interface LibraryFilterBarProps {
  filters: LibraryFilters;
  /** The subjects of the library; empty until the first response. */
  subjects: readonly string[];
  classes: readonly SchoolClass[];
  hasExamSets: boolean;
  onChange: (filters: LibraryFilters) => void;
  onClear: () => void;
}

const origins: readonly Choice[] = [
  { value: "", label: "Wszystkie źródła" },
  { value: "ORIGINAL", label: "Autorskie VovazEzozer" },
  { value: "ADAPTED", label: "Adaptacje ZPE · CC BY" },
];

const levelChoices: readonly Choice[] = [
  { value: "", label: "Wszystkie klasy" },
  ...schoolLevels.map((level) => ({ value: `${level}`, label: schoolLevelName(level) })),
];

export function LibraryFilterBar(props: LibraryFilterBarProps) {
  const { filters, subjects, classes, hasExamSets, onChange, onClear } = props;
  // On a phone most filters are hidden at first, so that the list starts higher.
  const [isOpen, setOpen] = useState(false);
  const changeFilter = (name: keyof LibraryFilters) => (value: string) =>
    onChange({ ...filters, [name]: value });

  return (
    <section className="card set-filters" aria-label="Filtry biblioteki">
      <BarField
        className="first"
        label="Szukaj tematu lub umiejętności"
        placeholder="np. ułamki, Present Simple, algorytmy"
        maxLength={160}
        value={filters.q}
        onValue={changeFilter("q")}
      />
      {classes.length > 0 && (
        <BarField
          className="first"
          label="Moja klasa"
          choices={[{ value: "", label: "Bez wyboru klasy" }, ...classAndLevelChoices(classes)]}
          value={filters.classId}
          onValue={(id) =>
            onChange(
              withClass(
                filters,
                classes.find((one) => one.id === id),
              ),
            )
          }
        />
      )}
      <BarField
        className="first subject"
        label="Przedmiot"
        choices={withStored(
          [{ value: "", label: "Wszystkie dziedziny" }, ...subjects],
          filters.subject,
          (subject) => subject,
        )}
        value={filters.subject}
        onValue={changeFilter("subject")}
      />
      <button
        type="button"
        className="set-more"
        aria-expanded={isOpen}
        onClick={() => setOpen(!isOpen)}
      >
        <Icon name="SlidersHorizontal" size={18} />
        Filtry biblioteki
        <Icon name="ChevronDown" size={18} />
      </button>
      <BarField
        label="Poziom klasy"
        choices={levelChoices}
        value={filters.grade}
        onValue={(grade) => onChange({ ...filters, grade, classId: "" })}
      />
      <BarField
        label="Trudność"
        choices={[{ value: "", label: "Wszystkie poziomy" }, ...difficultyLevels]}
        value={filters.level}
        onValue={changeFilter("level")}
      />
      <BarField
        label="Rodzaj"
        choices={[{ value: "", label: "Oba rodzaje" }, ...readySetTypes]}
        value={filters.type}
        onValue={changeFilter("type")}
      />
      <BarField
        label="Pochodzenie"
        choices={origins}
        value={filters.origin}
        onValue={changeFilter("origin")}
      />
      {(hasExamSets || filters.exam8) && (
        <label className="set-exam">
          <input
            type="checkbox"
            checked={filters.exam8 !== ""}
            onChange={(event) => changeFilter("exam8")(event.target.checked ? "1" : "")}
          />
          Egzamin ósmoklasisty
        </label>
      )}
      <div className="set-clear">
        <button type="button" className="button text" onClick={onClear}>
          Wyczyść filtry
        </button>
      </div>
    </section>
  );
}
