import { ApiError, anyRefusal, errorText } from "../../core/api/apiError";
import type { BoardView } from "./boards";

const PERIOD = 2500;
/**
 * Browsers open only six connections to a server: requests that hang must leave one for the next.
 */
const PATIENCE = 4 * PERIOD;

export interface BoardSight {
  view?: BoardView;
  error: string;
}

/**
 * Requests the board's slide at regular intervals, even while earlier requests are still running,
 * and reports what the class should see. Returns the function that stops it.
 */
export function followBoard(
  read: (signal: AbortSignal) => Promise<BoardView>,
  show: (next: (last: BoardSight) => BoardSight) => void,
): () => void {
  let asked = 0;
  let shown = 0;

  async function ask() {
    const own = ++asked;
    const next = await read(AbortSignal.timeout(PATIENCE)).then(
      (view) => () => ({ view, error: "" }),
      (failure) => (last: BoardSight) => ({
        // Keep the slide visible while the network fails: the lesson goes on.
        view: isRefused(failure) ? undefined : last.view,
        error: errorText(failure),
      }),
    );
    // Ignore a late response: the class already sees a newer one.
    if (own < shown) return;
    shown = own;
    show(next);
  }

  void ask();
  const timer = setInterval(ask, PERIOD);
  return () => {
    clearInterval(timer);
    shown = Number.POSITIVE_INFINITY;
  };
}

const isRefused = (failure: unknown) =>
  failure instanceof ApiError &&
  failure.status !== undefined &&
  failure.status !== 429 &&
  anyRefusal(failure.status);
