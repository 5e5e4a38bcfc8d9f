import { useCallback, useEffect, useState } from "react";
import { useLocation } from "react-router";
import { useSchool } from "../school/SchoolContext";
import { type Filter, keepFilters, keptFilters } from "./keptFilters";

/**
 * What narrows a list, and where in it the user is. Whoever goes on to another screen and comes Back
 * finds the list as they have left it; a link brings filters along by `narrowedTo`.
 *
 * `start` is what the list begins with, and `named` what its address says at each visit. `clear` goes
 * back to the start: it is there only while something else is chosen, and belongs to the empty list
 * that this may leave.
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
