import { Listeners } from "../core/Listeners";

/**
 * What a panel shows while it waits for the assistant, one turn after the other. What a newer turn
 * has replaced changes nothing.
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

  /** Ends what was under way; answers whether what begins now is still the newest. */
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
