import { useEffect, useRef } from "react";
import { useLocation } from "react-router";
import type { SchoolRecord } from "./schoolRecord";

interface AddressActions {
  open: (record: SchoolRecord) => void;
  /** Called when the address changes, to close what was open at the old one. */
  close: () => void;
}

/** Opens the record that the address names, as soon as it has loaded and once for each visit. */
export function useRecordFromAddress(
  records: readonly SchoolRecord[],
  { open, close }: AddressActions,
) {
  const { key: visit, search } = useLocation();
  const last = useRef({ visit, isOpened: false });
  const recordId = new URLSearchParams(search).get("open");
  const record = recordId ? records.find(({ id }) => id === recordId) : undefined;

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
