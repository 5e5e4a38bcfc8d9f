/** An entry of the browser's history: the caller's state, its own key, and how many stand before it. */
export interface HistoryEntry {
  usr?: unknown;
  key?: string;
  place?: number;
}

export const shownEntry = (): HistoryEntry => history.state ?? {};

/**
 * Leaves a note in the state of the entry that `key` names, for the screen to find when its user
 * comes back. Nothing is drawn anew, and an entry that is no longer shown stays as it is.
 */
export function leaveNote(key: string, note: object): void {
  const { usr, ...entry } = shownEntry();
  if ((entry.key ?? firstKey) !== key) return;
  history.replaceState({ ...entry, usr: { ...(usr as object), ...note } }, "");
}

/** The key of an entry that the router has not written. */
export const firstKey = "default";
