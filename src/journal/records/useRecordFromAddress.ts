import { useEffect, useRef } from "react";
import { useLocation } from "react-router";
import type { SchoolRecord } from "./schoolRecord";

interface AddressActions {
  open: (record: SchoolRecord) => void;
  /** Another address has taken the place of the last one, and of all that was open there. */
  close: () => void;
}

/** Opens the record that the address names, once for each visit of it and as soon as it is there. */
export function useRecordFromAddress(
  records: readonly SchoolRecord[],
  { open, close }: AddressActions,
) {
  const { key: visit, search } = useLocation();
  const last = useRef({ visit, isOpened: false });
  const wanted = new URLSearchParams(search).get("open");
  const record = wanted ? records.find(({ id }) => id === wanted) : undefined;

  useEffect(() => {
    if (last.current.visit !== visit) {
      last.current = { visit, isOpened: false };
      close();
    }
    if (!record || last.current.isOpened) return;
    last.current.isOpened = true;
    open(record);
  });
}
