/** An entry of the browser's history: the caller's state, its own key, and how many stand before it. */
export interface HistoryEntry {
  usr?: unknown;
  key?: string;
  place?: number;
}

/** The key of an entry that the router has not written. */
export const firstKey = "default";

/** Some browsers refuse a page that writes to its history more than three times a second. */
const PAUSE = 350;

let noted: HistoryEntry | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

/** The entry that stands, with the notes that are still to be written. */
export function shownEntry(): HistoryEntry {
  const entry: HistoryEntry = history.state ?? {};
  return noted?.key === entry.key ? (noted ?? entry) : entry;
}

/**
 * Leaves a note in the state of the entry that `key` names, for its screen to find when the user comes
 * back. Nothing is drawn anew, and an entry that no longer stands keeps what it has.
 */
export function leaveNote(key: string, note: object): void {
  const { usr, ...entry } = shownEntry();
  if ((entry.key ?? firstKey) !== key) return;
  noted = { ...entry, usr: { ...(usr as object | undefined), ...note } };
  timer ??= setTimeout(writeNotes, PAUSE);
}

/** To be called before another entry follows the one that stands. */
export function writeNotes(): void {
  clearTimeout(timer);
  timer = undefined;
  if (noted && noted.key === history.state?.key) history.replaceState(noted, "");
  noted = undefined;
}
