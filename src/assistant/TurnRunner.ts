import { Listeners } from "../core/Listeners";

/**
 * The state of a panel that waits for the assistant, one turn at a time. A turn that a newer one
 * has replaced no longer changes it.
 */
export abstract class TurnRunner<View extends object> {
  #view: View;
  #turn = 0;
  #stop = new AbortController();
  readonly #listeners = new Listeners();

  constructor(view: View) {
    this.#view = view;
  }

  readonly view = (): View => this.#view;

  readonly follow = this.#listeners.listen;

  /**
   * Aborts the current turn and starts a new one. `isCurrent` returns whether the new one is still
   * the latest.
   */
  protected begin(): { isCurrent: () => boolean; signal: AbortSignal } {
    this.#stop.abort();
    this.#stop = new AbortController();
    this.#turn += 1;
    const own = this.#turn;
    return { isCurrent: () => own === this.#turn, signal: this.#stop.signal };
  }

  protected show(change: Partial<View>): void {
    this.#view = { ...this.#view, ...change };
    this.#listeners.notify();
  }
}
