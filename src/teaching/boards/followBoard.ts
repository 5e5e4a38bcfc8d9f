import { ApiError, anyRefusal, errorText } from "../../core/api/apiError";
import type { BoardView } from "./boards";

const PERIOD = 2500;
/** Browsers open six connections to a server: polls that hang must leave one to the next. */
const PATIENCE = 4 * PERIOD;

export interface BoardSight {
  view?: BoardView;
  error: string;
}

/**
 * Asks for the board's slide again and again, whether or not earlier questions have been answered,
 * and tells what the class is to see. Answers the operation that ends it.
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
        // A lesson goes on while the network stumbles.
        view: isRefused(failure) ? undefined : last.view,
        error: errorText(failure),
      }),
    );
    // A late answer is from before what the class sees already.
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
