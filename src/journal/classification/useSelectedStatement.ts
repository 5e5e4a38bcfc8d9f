import { useSearchParams } from "react-router";
import { useFilters } from "../../core/lists/useFilters";

/**
 * The ID of the selected statement. An address with `open` selects one each time it is visited,
 * since a notification may lead here while the screen is open. Then the user can select another.
 */
export function useSelectedStatement(): [string, (id: string) => void] {
  const [address] = useSearchParams();
  const named = { statement: address.get("open") || undefined };
  const { filters, change } = useFilters({ statement: "" }, named);
  return [filters.statement, (statement) => change({ statement })];
}
