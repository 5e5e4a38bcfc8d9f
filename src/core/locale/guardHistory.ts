import { confirmLeave, hasChangedInput } from "../unsaved/leaving";
import { currentEntry, firstKey, type HistoryEntry, writePendingState } from "./historyEntry";
import { stripLocalePrefix } from "./locale";

/**
 * Calls `show` when the address has changed and the screen must follow it. Before the user leaves
 * unsaved input with Back or Forward, it restores the address and asks.
 */
export function guardHistory(show: () => void) {
  let shown = readPosition();
  /** The entry that the user went to, while the address is being restored to ask about input. */
  let wanted: number | undefined;
  /** The entry to go to after the user has agreed to lose the input. */
  let agreed: number | undefined;
  let isAsking = false;

  function showAddress(): void {
    agreed = undefined;
    shown = readPosition();
    show();
  }

  /** The browser itself writes the entry of a plain `#` link, and gives it no state. */
  function completeEntry(): void {
    const { page, hash } = readPosition();
    if (history.state || page !== shown.page || hash === shown.hash) return;
    history.replaceState(newEntry(shown.place + 1), "");
  }

  return {
    /**
     * Call this once `follow` is registered for `popstate`. The browser may have moved before,
     * while the first screen was rendering.
     */
    start(): void {
      const first: HistoryEntry = { key: firstKey, place: 0, ...history.state };
      history.replaceState(first, "");
      const { place, page, hash } = readPosition();
      if (place !== shown.place || page !== shown.page || hash !== shown.hash) showAddress();
    },
    write(how: "pushState" | "replaceState", url: string, state: unknown): void {
      const isNew = how === "pushState";
      if (isNew) writePendingState();
      history[how](newEntry(shown.place + (isNew ? 1 : 0), state), "", url);
      showAddress();
    },
    /** Call this when the browser has moved. */
    async follow(): Promise<void> {
      completeEntry();
      // The user's decision will choose the entry.
      if (isAsking) return;
      const next = readPosition();
      const mustAsk = next.place !== agreed && leavesPage(shown, next) && hasChangedInput();
      if (mustAsk && wanted === undefined) {
        // Restore the screen's address before asking. Only once: several moves at a time could send
        // the browser back and forth forever.
        wanted = next.place;
        history.go(shown.place - next.place);
        return;
      }
      const target = wanted;
      wanted = undefined;
      // There is nothing to ask about, or no longer: show the current address.
      if (target === undefined || (!mustAsk && next.place !== shown.place)) {
        showAddress();
        return;
      }
      isAsking = true;
      agreed = (await confirmLeave()) ? target : undefined;
      isAsking = false;
      const steps = (agreed ?? shown.place) - readPosition().place;
      // `history.go(0)` would reload the page.
      if (steps) history.go(steps);
      else showAddress();
    },
  };
}

interface Position {
  /** The number of history entries before this one. */
  place: number;
  /** The address without its language and fragment. */
  page: string;
  hash: string;
}

const readPosition = (): Position => ({
  place: currentEntry().place ?? 0,
  page: stripLocalePrefix(location.pathname) + location.search,
  hash: location.hash,
});

/** Whether this is another page, or another visit to the same one, and not just a `#` link. */
const leavesPage = (from: Position, to: Position) =>
  from.place !== to.place && (from.page !== to.page || from.hash === to.hash);

const newEntry = (place: number, state?: unknown): HistoryEntry => ({
  usr: state,
  key: crypto.randomUUID().slice(0, 8),
  place,
});
