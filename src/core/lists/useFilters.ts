import { useCallback, useEffect, useState } from "react";
import { useLocation } from "react-router";
import { useSchool } from "../school/SchoolContext";
import { type Filter, keepFilters, keptFilters } from "./keptFilters";

/**
 * The filters of a list, and also its page or open item. They are restored when the user comes
 * back; a link can set them with `filterState`. `start` has the initial filters, and
 * `fromAddress` those given in the address. `clear` resets the list to `start`. It is defined only
 * while a filter is active, for the empty state.
 */
export function useFilters<Filters extends { [Name in keyof Filters]: Filter }>(
  start: Filters,
  fromAddress?: Partial<Filters>,
) {
  const userId = useSchool().b.user.id;
  const { key: entryKey } = useLocation();
  const stateFor = (filters: Filters) => ({
    entryKey,
    filters: { ...filters, ...withoutUndefined(fromAddress), ...keptFilters(userId, start) },
  });
  const [shown, setShown] = useState(() => stateFor(start));
  if (shown.entryKey !== entryKey) setShown(stateFor(shown.filters));
  const { filters } = shown;

  useEffect(() => keepFilters(entryKey, userId, filters), [entryKey, userId, filters]);

  const change = useCallback(
    (changed: Partial<Filters>) =>
      setShown((old) => ({ ...old, filters: { ...old.filters, ...changed } })),
    [],
  );
  const names = Object.keys(start) as (keyof Filters)[];
  const isChosen = names.some((name) => trimmed(filters[name]) !== trimmed(start[name]));
  return { filters, change, clear: isChosen ? () => change(start) : undefined };
}

const withoutUndefined = (filters: object = {}) =>
  Object.fromEntries(Object.entries(filters).filter(([, filter]) => filter !== undefined));

const trimmed = (filter: Filter) => (typeof filter === "string" ? filter.trim() : filter);
