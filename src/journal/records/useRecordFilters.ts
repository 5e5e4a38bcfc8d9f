import { useMemo, useState } from "react";
import { useLocation } from "react-router";
import { useSchool } from "../../core/school/SchoolContext";
import { searchIndex } from "../../core/search/searchIndex";
import { type RecordKindKey, recordKinds } from "./recordKinds";
import { recordSearchText } from "./recordText";
import type { SchoolRecord } from "./schoolRecord";

interface RecordFilters {
  search: string;
  classId: string;
  studentId: string;
}

/** What narrows a list of records. Every visit of an address starts with the filters it names. */
export function useRecordFilters(kind: RecordKindKey, records: readonly SchoolRecord[]) {
  const { classScoped, studentScoped } = recordKinds[kind];
  const { classes, students } = useSchool().b;
  const { key: visit, search: query } = useLocation();
  const [filters, setFilters] = useState<RecordFilters>({ search: "", classId: "", studentId: "" });
  const [applied, setApplied] = useState<string>();
  if (applied !== visit) {
    const address = new URLSearchParams(query);
    // A filter that the screen does not offer could not be taken away again.
    const named = (name: string, offered: readonly { id: string }[]) =>
      offered.find(({ id }) => id === address.get(name))?.id;
    setApplied(visit);
    setFilters((old) => ({
      search: address.get("q") ?? old.search,
      classId: (classScoped && named("class", classes)) || old.classId,
      studentId: (studentScoped && named("student", students)) || old.studentId,
    }));
  }

  const search = useMemo(() => searchIndex(records, recordSearchText), [records]);
  const passing = useMemo(
    () =>
      search(filters.search).filter(
        ({ classId, studentId }) =>
          (!filters.classId || classId === filters.classId) &&
          (!filters.studentId || studentId === filters.studentId),
      ),
    [search, filters],
  );

  return {
    filters,
    passing,
    change: (changed: Partial<RecordFilters>) => setFilters({ ...filters, ...changed }),
  };
}
