import { useState } from "react";
import { namedChoices } from "../../core/forms/Options";
import { FilterBar } from "../../core/lists/FilterBar";
import { FilterSelect } from "../../core/lists/FilterSelect";
import { SearchField } from "../../core/lists/SearchField";
import { distinctPupils } from "../../core/school/distinctNames";
import { useSchool } from "../../core/school/SchoolContext";
import { formatNumber } from "../../core/text/formatNumber";
import { shortDay } from "../../core/time/dates";
import { type RecordKindKey, recordKinds } from "./recordKinds";
import type { RecordFilters } from "./useRecordFilters";

interface RecordFilterBarProps {
  kind: RecordKindKey;
  filters: RecordFilters;
  onChange: (changed: Partial<RecordFilters>) => void;
  /** The number of records that match the filters; undefined while it is unknown. */
  count: number | undefined;
}

export function RecordFilterBar({ kind, filters, onChange, count }: RecordFilterBarProps) {
  const { classScoped, studentScoped } = recordKinds[kind];
  const { b } = useSchool();
  // Once set, this filter stays visible, so that the user can select it again and it does not lose
  // focus.
  const [since, setSince] = useState(filters.since);
  if (filters.since && filters.since !== since) setSince(filters.since);
  return (
    <FilterBar count={count === undefined ? "" : `${formatNumber(count, 0)} wpisów`}>
      <SearchField
        label="Szukaj wpisów"
        placeholder="Szukaj…"
        value={filters.search}
        onValue={(search) => onChange({ search })}
      />
      {classScoped && (
        <FilterSelect
          label="Filtr klasy"
          short="Klasa"
          all="Wszystkie klasy"
          choices={namedChoices(b.classes)}
          value={filters.classId}
          onValue={(classId) => onChange({ classId })}
        />
      )}
      {studentScoped && (
        <FilterSelect
          label="Filtr ucznia"
          short="Uczeń"
          all="Wszyscy uczniowie"
          choices={namedChoices(distinctPupils(b))}
          value={filters.studentId}
          onValue={(studentId) => onChange({ studentId })}
        />
      )}
      {since && (
        <FilterSelect
          label="Filtr dni"
          short="Dni"
          all="Wszystkie dni"
          choices={[{ value: since, label: `Od dnia ${shortDay(since)}` }]}
          value={filters.since}
          onValue={(since) => onChange({ since })}
        />
      )}
    </FilterBar>
  );
}
