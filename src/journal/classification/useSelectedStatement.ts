import { useSearchParams } from "react-router";
import { useFilters } from "../../core/lists/useFilters";

/**
 * The ID of the selected statement of final grades, and its setter. A link with `?open=ID`, such as
 * a notification's, selects that statement even if the screen is already open.
 */
export function useSelectedStatement(): [string, (id: string) => void] {
  const [address] = useSearchParams();
  const linked = { statement: address.get("open") || undefined };
  const { filters, change } = useFilters({ statement: "" }, linked);
  return [filters.statement, (statement) => change({ statement })];
}
