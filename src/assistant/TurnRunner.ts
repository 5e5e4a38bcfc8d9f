import { Listeners } from "../core/Listeners";

/**
 * The state of a panel that talks to the assistant. A turn is one request with its response. A new
 * turn aborts the previous one; check `isCurrent` before showing a result that may be late.
 */
export abstract class TurnRunner<View extends object> {
  #view: View;
  #turn = 0;
  #controller = new AbortController();
  readonly #listeners = new Listeners();

  constructor(view: View) {
    this.#view = view;
  }

  readonly view = (): View => this.#view;

  readonly subscribe = this.#listeners.listen;

  /**
   * Aborts the current turn and starts a new one. `isCurrent` returns whether the new one is still
   * the latest.
   */
  protected begin(): { isCurrent: () => boolean; signal: AbortSignal } {
    this.#controller.abort();
    this.#controller = new AbortController();
    this.#turn += 1;
    const turn = this.#turn;
    return { isCurrent: () => turn === this.#turn, signal: this.#controller.signal };
  }

  protected show(change: Partial<View>): void {
    this.#view = { ...this.#view, ...change };
    this.#listeners.notify();
  }
}
