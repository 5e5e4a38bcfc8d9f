/** What `history.state` contains. */
export interface HistoryEntry {
  /** The state that screens store in the entry. */
  usr?: unknown;
  key?: string;
  /** The number of history entries before this one. */
  place?: number;
}

/** The key of an entry that the router did not write. */
export const firstKey = "default";

/** Some browsers reject more than three changes of the history in a second. */
const PAUSE = 350;

let pendingEntry: HistoryEntry | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

/** The current entry, including state that is not written yet. */
export function currentEntry(): HistoryEntry {
  const entry: HistoryEntry = history.state ?? {};
  return pendingEntry?.key === entry.key ? (pendingEntry ?? entry) : entry;
}

/**
 * Stores data in the history entry with this key, without rendering anything. The screen reads it
 * when the user comes back. Data for an entry that is no longer the current one is ignored.
 */
export function saveEntryState(key: string, state: object): void {
  const { usr, ...entry } = currentEntry();
  if ((entry.key ?? firstKey) !== key) return;
  pendingEntry = { ...entry, usr: { ...(usr as object | undefined), ...state } };
  timer ??= setTimeout(writePendingState, PAUSE);
}

/** Call this before adding a history entry. */
export function writePendingState(): void {
  clearTimeout(timer);
  timer = undefined;
  if (pendingEntry && pendingEntry.key === history.state?.key)
    history.replaceState(pendingEntry, "");
  pendingEntry = undefined;
}
