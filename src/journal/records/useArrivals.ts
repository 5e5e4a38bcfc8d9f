import { useCallback, useEffect, useRef } from "react";
import { forgetArrived } from "../../core/forms/keptInput";
import { useSchool } from "../../core/school/SchoolContext";
import type { SchoolRecord } from "./schoolRecord";
import type { useRecordList } from "./useRecordList";

/**
 * Answers what the list holds at the time of asking. Forms and decisions whose answer was lost wait
 * no longer than until it shows what came of them.
 */
export function useArrivals({ items, loading, error }: ReturnType<typeof useRecordList>) {
  const { user } = useSchool().b;
  const latest = useRef<readonly SchoolRecord[]>(items);
  const isHere = !loading && !error;
  // After a failure the list is empty, which says nothing of the school's.
  if (isHere) latest.current = items;

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new list may show what has arrived.
  useEffect(() => {
    if (isHere) forgetArrived(user.id);
  }, [items, isHere, user.id]);

  return useCallback(() => latest.current, []);
}
