import { useCallback, useEffect, useState } from "react";
import { useLocation } from "react-router";
import { useSchool } from "../school/SchoolContext";
import { type Filter, keepFilters, keptFilters } from "./keptFilters";

/**
 * The filters of a list, and also its page or open entry. They are restored when the user comes
 * back; a link can set them with `filterState`. `start` has the initial filters, and `named` those
 * that the address sets at each visit. `clear` resets the list to `start`. It is defined only while a
 * filter is active, for the empty state.
 */
export function useFilters<Filters extends { [Name in keyof Filters]: Filter }>(
  start: Filters,
  named?: Partial<Filters>,
) {
  const userId = useSchool().b.user.id;
  const { key: visit } = useLocation();
  const arriveWith = (filters: Filters) => ({
    visit,
    filters: { ...filters, ...given(named), ...keptFilters(userId, start) },
  });
  const [shown, setShown] = useState(() => arriveWith(start));
  if (shown.visit !== visit) setShown(arriveWith(shown.filters));
  const { filters } = shown;

  useEffect(() => keepFilters(visit, userId, filters), [visit, userId, filters]);

  const change = useCallback(
    (changed: Partial<Filters>) =>
      setShown((old) => ({ ...old, filters: { ...old.filters, ...changed } })),
    [],
  );
  const names = Object.keys(start) as (keyof Filters)[];
  const isChosen = names.some((name) => trimmed(filters[name]) !== trimmed(start[name]));
  return { filters, change, clear: isChosen ? () => change(start) : undefined };
}

const given = <Named extends object>(named: Named | undefined) =>
  Object.fromEntries(Object.entries(named ?? {}).filter(([, filter]) => filter !== undefined));

const trimmed = (filter: Filter) => (typeof filter === "string" ? filter.trim() : filter);
