import { hasChangedInput, mayLeave } from "../unsaved/leaving";
import { firstKey, type HistoryEntry, shownEntry, writeNotes } from "./historyEntry";
import { stripLocalePrefix } from "./locale";

/**
 * Follows the browser through its history, and calls `show` when the screen must follow the address.
 * The screen stays while the user is asked about unsaved input.
 */
export function walkHistory(show: () => void) {
  let shown = readPosition();
  /** The entry that the user went to and was called back from, because of unsaved input. */
  let wanted: number | undefined;
  /** The entry that the user goes to after agreeing to lose the input. */
  let agreed: number | undefined;
  let isAsking = false;

  function arrive(): void {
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
     * Call this once `follow` hears of every move. The browser may have moved before, while the
     * first screen was rendering.
     */
    start(): void {
      const first: HistoryEntry = { key: firstKey, place: 0, ...history.state };
      history.replaceState(first, "");
      const { place, page, hash } = readPosition();
      if (place !== shown.place || page !== shown.page || hash !== shown.hash) arrive();
    },
    write(how: "pushState" | "replaceState", url: string, state: unknown): void {
      const isNew = how === "pushState";
      if (isNew) writeNotes();
      history[how](newEntry(shown.place + (isNew ? 1 : 0), state), "", url);
      arrive();
    },
    /** Call this when the browser has moved. */
    async follow(): Promise<void> {
      completeEntry();
      // The answer will decide where to go.
      if (isAsking) return;
      const next = readPosition();
      const isHeld = next.place !== agreed && leavesPage(shown, next) && hasChangedInput();
      if (isHeld && wanted === undefined) {
        // Restore the screen's address before asking. Only once: several moves at a time could send
        // the browser back and forth forever.
        wanted = next.place;
        history.go(shown.place - next.place);
        return;
      }
      const target = wanted;
      wanted = undefined;
      if (target === undefined || (!isHeld && next.place !== shown.place)) {
        arrive();
        return;
      }
      isAsking = true;
      agreed = (await mayLeave()) ? target : undefined;
      isAsking = false;
      const steps = (agreed ?? shown.place) - readPosition().place;
      // `history.go(0)` would reload the page.
      if (steps) history.go(steps);
      else arrive();
    },
  };
}

interface Position {
  /** How many entries stand before it. */
  place: number;
  /** The address without its language and fragment. */
  page: string;
  hash: string;
}

const readPosition = (): Position => ({
  place: shownEntry().place ?? 0,
  page: stripLocalePrefix(location.pathname) + location.search,
  hash: location.hash,
});

/** Another entry of the same address is another visit, at which a screen may begin anew. */
const leavesPage = (from: Position, to: Position) =>
  from.place !== to.place && (from.page !== to.page || from.hash === to.hash);

const newEntry = (place: number, usr?: unknown): HistoryEntry => ({
  usr,
  key: crypto.randomUUID().slice(0, 8),
  place,
});
