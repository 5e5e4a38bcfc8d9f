/**
 * A history entry of the browser: the caller's state, the entry's key, and the number of entries
 * before it.
 */
export interface HistoryEntry {
  usr?: unknown;
  key?: string;
  place?: number;
}

/** The key of an entry that the router did not write. */
export const firstKey = "default";

/** Some browsers reject more than three changes of the history in a second. */
const PAUSE = 350;

let noted: HistoryEntry | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

/** The current entry, with the notes that are not written yet. */
export function shownEntry(): HistoryEntry {
  const entry: HistoryEntry = history.state ?? {};
  return noted?.key === entry.key ? (noted ?? entry) : entry;
}

/**
 * Stores a note in the history entry `key`, for its screen to read when the user comes back.
 * Nothing renders again. A note for an entry that is no longer current is ignored.
 */
export function leaveNote(key: string, note: object): void {
  const { usr, ...entry } = shownEntry();
  if ((entry.key ?? firstKey) !== key) return;
  noted = { ...entry, usr: { ...(usr as object | undefined), ...note } };
  timer ??= setTimeout(writeNotes, PAUSE);
}

/** Call this before adding a history entry. */
export function writeNotes(): void {
  clearTimeout(timer);
  timer = undefined;
  if (noted && noted.key === history.state?.key) history.replaceState(noted, "");
  noted = undefined;
}
