import { currentEntry, saveEntryState } from "../locale/historyEntry";

/** Undefined if nothing is selected. */
export type Filter = string | number | boolean | undefined;

interface Kept {
  /** The user who selected the filters; undefined if a link has just set them. */
  userId?: string;
  filters: Record<string, Filter>;
}

const routerState = (kept: Kept) => ({ vsFilters: kept });

/**
 * The router state for a link that opens a filtered list:
 * `<Link to="/app/gradebook" state={filterState({ classId, subject })}>`. The list uses the filters
 * whose names it passes to `useFilters`. They are not in the address, since they may name a pupil.
 */
export const filterState = (filters: Kept["filters"]) => routerState({ filters });

/** What this user or a link has set in the current history entry. */
function filtersOfAllLists(userId: string): Kept["filters"] {
  // The router stores a link's state under `usr`.
  const { vsFilters: kept } = (currentEntry().usr ?? {}) as Partial<ReturnType<typeof routerState>>;
  return kept && (kept.userId ?? userId) === userId ? kept.filters : {};
}

/** One list's stored filters: those whose names are in `start`. */
export function keptFilters<Filters extends object>(
  userId: string,
  start: Filters,
): Partial<Filters> {
  const kept = Object.entries(filtersOfAllLists(userId)).filter(([name]) =>
    Object.hasOwn(start, name),
  );
  return Object.fromEntries(kept) as Partial<Filters>;
}

/** Stores a list's filters in the history entry with this key. */
export const keepFilters = (entryKey: string, userId: string, filters: Kept["filters"]) =>
  saveEntryState(
    entryKey,
    routerState({ userId, filters: { ...filtersOfAllLists(userId), ...filters } }),
  );
