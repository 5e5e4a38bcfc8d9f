import { useMemo } from "react";
import { useSearchParams } from "react-router";
import { useFilters } from "../../core/lists/useFilters";
import { useSchool } from "../../core/school/SchoolContext";
import { useSearch } from "../../core/search/useSearch";
import { type RecordKindKey, recordKinds } from "./recordKinds";
import { recordSearchTexts } from "./recordSearch";
import { recordDay } from "./recordText";
import type { SchoolRecord } from "./schoolRecord";
import type { LinkedRecords } from "./useLinkedRecords";

const none = {
  search: "",
  classId: "",
  studentId: "",
  /** The first day to show. Only links from other screens set it, with `filterState`. */
  since: "",
};

export type RecordFilters = typeof none;

/**
 * The filters and search of a record list. If all records have the same status, pass it as
 * `sharedStatus`: the search ignores it.
 */
export function useRecordFilters(
  kind: RecordKindKey,
  records: readonly SchoolRecord[],
  linked: LinkedRecords | undefined,
  sharedStatus: string | undefined,
) {
  const { classScoped, studentScoped } = recordKinds[kind];
  const { b } = useSchool();
  const [address] = useSearchParams();
  // Ignore an unknown ID in the address: the screen would not offer it, so the user could not
  // remove it.
  const idFromAddress = (name: string, offered: readonly { id: string }[]) =>
    offered.find(({ id }) => id === address.get(name))?.id;
  const { filters, change, clear } = useFilters(none, {
    search: address.get("q") ?? undefined,
    classId: classScoped ? idFromAddress("class", b.classes) : undefined,
    studentId: studentScoped ? idFromAddress("student", b.students) : undefined,
  });

  const searchTexts = useMemo(
    () => recordSearchTexts(kind, b, linked, sharedStatus),
    [kind, b, linked, sharedStatus],
  );
  const search = useSearch(records, searchTexts);
  const matching = useMemo(
    () =>
      search(filters.search).filter(
        (record) =>
          (!filters.classId || record.classId === filters.classId) &&
          (!filters.studentId || record.studentId === filters.studentId) &&
          (!filters.since || recordDay(record) >= filters.since),
      ),
    [search, filters],
  );

  // If there are no records at all, clearing the filters would not help.
  return { filters, matching, change, clear: records.length ? clear : undefined };
}
