import { useState } from "react";

/**
 * What narrows a list, such as a search text and choices: each empty while it lets everything pass.
 * `clear` is there only while one is not, and belongs to the empty list that they may leave.
 */
export function useFilters<Filters extends Record<string, string>>(none: Filters) {
  const [filters, setFilters] = useState(none);
  const narrows = Object.values(filters).some((value) => value.trim() !== "");
  return {
    filters,
    change: (changed: Partial<Filters>) => setFilters((old) => ({ ...old, ...changed })),
    clear: narrows ? () => setFilters(none) : undefined,
  };
}
