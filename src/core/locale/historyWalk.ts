import { hasChangedInput, mayLeave } from "../unsaved/leaving";
import { firstKey, type HistoryEntry, shownEntry, writeNotes } from "./historyEntry";
import { stripLocalePrefix } from "./locale";

/**
 * Moves through the browser's history and calls `show` when the screen is to follow the address. The
 * screen stays while its user is asked about unsaved input.
 */
export function walkHistory(show: () => void) {
  let shown = readPosition();
  /** Where Back or Forward led before unsaved input called the browser back. */
  let wanted: number | undefined;
  /** Where the user goes now, having agreed to lose the input. */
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
    /** To be called before another entry follows the first one. */
    start(): void {
      const first: HistoryEntry = { key: firstKey, place: 0, ...history.state };
      history.replaceState(first, "");
    },
    write(how: "pushState" | "replaceState", url: string, state: unknown): void {
      const isNew = how === "pushState";
      if (isNew) writeNotes();
      history[how](newEntry(shown.place + (isNew ? 1 : 0), state), "", url);
      arrive();
    },
    /** To be called when the browser has moved. */
    async follow(): Promise<void> {
      completeEntry();
      // The answer decides where to go from the entry that stands by then.
      if (isAsking) return;
      const next = readPosition();
      const isHeld = next.place !== agreed && leavesPage(shown, next) && hasChangedInput();
      if (isHeld && wanted === undefined) {
        // The address is to be that of the screen while its user is asked. Called back more than
        // once, the browser might go to and fro forever.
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
      // Going no step would load the page anew.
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
