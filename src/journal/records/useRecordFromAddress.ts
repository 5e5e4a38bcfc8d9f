import { useEffect, useRef } from "react";
import { useLocation } from "react-router";
import type { SchoolRecord } from "./schoolRecord";

/** Opens the record that the address names, once for each visit of it and as soon as it is there. */
export function useRecordFromAddress(
  records: readonly SchoolRecord[],
  open: (record: SchoolRecord) => void,
) {
  const { key: visit, search } = useLocation();
  const opened = useRef<string>(undefined);
  const wanted = new URLSearchParams(search).get("open");
  const record = wanted ? records.find(({ id }) => id === wanted) : undefined;

  useEffect(() => {
    if (!record || opened.current === visit) return;
    opened.current = visit;
    open(record);
  });
}
