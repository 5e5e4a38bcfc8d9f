import { useSearchParams } from "react-router";
import { useFilters } from "../../core/lists/useFilters";

/**
 * The statement that shows: the one that the address names at each visit of it, until the user
 * chooses another. A notification may lead here while the screen is open.
 */
export function useSelectedStatement(): [string, (id: string) => void] {
  const [address] = useSearchParams();
  const named = { statement: address.get("open") || undefined };
  const { filters, change } = useFilters({ statement: "" }, named);
  return [filters.statement, (statement) => change({ statement })];
}
