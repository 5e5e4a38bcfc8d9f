import { useMemo, useState } from "react";
import { useLocation } from "react-router";
import { searchIndex } from "../../core/search/searchIndex";
import { recordSearchText } from "./recordText";
import type { SchoolRecord } from "./schoolRecord";

interface RecordFilters {
  search: string;
  classId: string;
  studentId: string;
}

/** What narrows a list of records. Every visit of an address starts with the filters it names. */
export function useRecordFilters(records: readonly SchoolRecord[]) {
  const { key: visit, search: query } = useLocation();
  const [filters, setFilters] = useState<RecordFilters>({ search: "", classId: "", studentId: "" });
  const [applied, setApplied] = useState<string>();
  if (applied !== visit) {
    const address = new URLSearchParams(query);
    setApplied(visit);
    setFilters((old) => ({
      search: address.get("q") ?? old.search,
      classId: address.get("class") || old.classId,
      studentId: address.get("student") || old.studentId,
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
