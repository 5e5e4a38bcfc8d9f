import { ApiError, errorText, wasRefused } from "../../core/api/apiError";
import type { BoardView } from "./boards";

const PERIOD = 2500;
/** Browsers open only six connections to a server, so requests that hang must end in time. */
const TIMEOUT = 4 * PERIOD;

/** The last view of the board that was loaded, and the error if the newest request failed. */
export interface BoardScreen {
  view?: BoardView;
  error: string;
}

/**
 * Requests the board's slide at regular intervals, even while earlier requests are still running,
 * and reports what the class should see. Returns the function that stops it.
 */
export function followBoard(
  read: (signal: AbortSignal) => Promise<BoardView>,
  show: (next: (last: BoardScreen) => BoardScreen) => void,
): () => void {
  let requested = 0;
  let shown = 0;

  async function load() {
    const number = ++requested;
    const next = await read(AbortSignal.timeout(TIMEOUT)).then(
      (view) => () => ({ view, error: "" }),
      (failure) => (last: BoardScreen) => ({
        // Keep the slide visible while the network fails: the lesson goes on.
        view: isRefused(failure) ? undefined : last.view,
        error: errorText(failure),
      }),
    );
    // Ignore a late response: the class already sees a newer one.
    if (number < shown) return;
    shown = number;
    show(next);
  }

  void load();
  const timer = setInterval(load, PERIOD);
  return () => {
    clearInterval(timer);
    shown = Number.POSITIVE_INFINITY;
  };
}

const isRefused = (failure: unknown) =>
  failure instanceof ApiError &&
  failure.status !== undefined &&
  failure.status !== 429 &&
  wasRefused(failure.status);
