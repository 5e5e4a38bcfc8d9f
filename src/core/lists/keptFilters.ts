import { leaveNote, shownEntry } from "../locale/historyEntry";

/** Undefined while nothing was chosen. */
export type Filter = string | number | boolean | undefined;

interface Kept {
  /** Whose they are; absent while a link has only just brought them. */
  userId?: string;
  filters: Record<string, Filter>;
}

const note = (kept: Kept) => ({ vsFilters: kept });

/**
 * The navigation state with which a link opens a list narrowed, without a pupil in its address:
 * `<Link to="/app/gradebook" state={narrowedTo({ classId, subject })}>`. The list takes the filters
 * that it has by the same names; they stand where it calls `useFilters`.
 */
export const narrowedTo = (filters: Kept["filters"]) => note({ filters });

/** What the shown entry of the browser's history has kept of all lists there, for this user alone. */
function keptFor(userId: string): Kept["filters"] {
  const { vsFilters: kept } = (shownEntry().usr ?? {}) as Partial<ReturnType<typeof note>>;
  return kept && (kept.userId ?? userId) === userId ? kept.filters : {};
}

/** Those of them that a list has, too. */
export function keptFilters<Filters extends object>(
  userId: string,
  start: Filters,
): Partial<Filters> {
  const kept = Object.entries(keptFor(userId)).filter(([name]) => Object.hasOwn(start, name));
  return Object.fromEntries(kept) as Partial<Filters>;
}

/** Keeps a list's filters in the entry that `visit` names. */
export const keepFilters = (visit: string, userId: string, filters: Kept["filters"]) =>
  leaveNote(visit, note({ userId, filters: { ...keptFor(userId), ...filters } }));
