import { readJson, takeAhead } from "../api/ahead";
import { ApiError, errorText, UNREADABLE } from "../api/apiError";

export interface LoadRules<T> {
  /** How the data is read; by default the key is an API path, and what follows `#` tells apart. */
  read?: (signal: AbortSignal) => Promise<T>;
  /** Adds what an answer lacks and its screen relies on; see `filled`. */
  whole?: (answer: T) => T;
  /** Joins an answer to what is shown of the same key; without it the answer takes its place. */
  join?: (shown: T, answer: T) => T;
  /** What a failure does to the data shown so far. */
  onFailure?: "drop" | "keep" | "silent";
  /**
   * While the user has unsaved input, nothing loads that they did not ask for; `stale` tells that it
   * would have. What was missed loads once the input is gone.
   */
  hold?: boolean;
  /** Whether the last key's data stays until the new one's arrives, as the pages of one list do. */
  keepLast?: boolean;
}

export interface LoadState<T> {
  key?: string;
  data?: T;
  /** The key that the data belongs to: an earlier one while what followed has not arrived. */
  of?: string;
  error: string;
  busy: boolean;
  /** Something changed on the server that is not shown yet. */
  stale: boolean;
}

interface Flight {
  abort: () => void;
  /** What has changed since it began asks for one more. */
  again: boolean;
}

export const pathOf = (key: string) => key.replace(/#.*/, "");

/**
 * Decides what loads when, and which answer is shown: the newest load wins, and an answer for an
 * earlier key, or one that a newer load has overtaken, is dropped.
 */
export class Loader<T> {
  rules: LoadRules<T>;
  #state: LoadState<T>;
  #key: string | undefined;
  #flight: Flight | undefined;
  /** What is shown first was there without a load. */
  #isHere: boolean;
  readonly #show: (state: LoadState<T>) => void;

  constructor(start: LoadState<T>, rules: LoadRules<T>, show: (state: LoadState<T>) => void) {
    this.#state = start;
    this.#key = start.key;
    this.#isHere = start.data !== undefined;
    this.rules = rules;
    this.#show = show;
  }

  /** Loads this key's data from now on; answers the operation that ends it. */
  open(key: string | undefined, delay = 0): () => void {
    const timer = this.#isHere ? undefined : setTimeout(this.reload, delay);
    if (this.#isHere && key) takeAhead(pathOf(key));
    this.#isHere = false;
    this.#key = key;
    return () => {
      clearTimeout(timer);
      this.#flight?.abort();
      this.#flight = undefined;
    };
  }

  /** Completes with the load and never fails. */
  readonly reload = () => this.#load(false);

  /** To be told of what may have changed the data. */
  readonly follow = (): void => {
    if (this.rules.hold) this.#set({ stale: true });
    else if (this.#flight) this.#flight.again = true;
    else void this.#load(true);
  };

  /** The user's input is gone: what was missed loads now. */
  release(): void {
    if (this.#state.stale) void this.#load(true);
  }

  readonly change = (change: (data: T) => T): void => {
    const { of, data } = this.#state;
    if (of === this.#key && data !== undefined) this.#set({ data: change(data) });
  };

  async #load(byEvent: boolean): Promise<void> {
    const key = this.#key;
    if (key === undefined) return;
    this.#flight?.abort();
    const controller = new AbortController();
    const { signal } = controller;
    const own: Flight = { abort: () => controller.abort(), again: false };
    this.#flight = own;
    // The error of a try that showed nothing gives way to the new try; beside data it stays.
    const { data: shown, error } = this.#state;
    this.#set({ stale: false, error: shown === undefined ? "" : error, busy: true });
    try {
      const read = this.rules.read ?? ((signal) => readJson<T>(pathOf(key), signal));
      const answer = await read(signal);
      if (signal.aborted) return;
      if (answer === null) throw new ApiError(UNREADABLE);
      const { whole, hold } = this.rules;
      const data = whole ? whole(answer) : answer;
      // Input that began while an event's load was under way is worth more than its answer.
      if (byEvent && hold) this.#set({ stale: true, busy: false });
      else this.#set({ key, data: this.#joined(key, data), of: key, error: "", busy: false });
    } catch (failure) {
      if (signal.aborted) return;
      this.#fail(key, errorText(failure));
    }
    this.#flight = undefined;
    // Any number of events during a request ask for exactly one more.
    if (own.again) await this.#load(true);
  }

  #joined(key: string, answer: T): T {
    const { join } = this.rules;
    const { of, data } = this.#state;
    return join && of === key && data !== undefined ? join(data, answer) : answer;
  }

  #fail(key: string, error: string): void {
    const { onFailure = "drop", keepLast, hold } = this.rules;
    const { of, data, stale } = this.#state;
    const stays = onFailure !== "drop" && (of === key || keepLast);
    this.#set({
      key,
      data: stays ? data : undefined,
      error: onFailure === "silent" ? "" : error,
      busy: false,
      // Whoever asked for the news in place of their input still needs a way to them.
      stale: stale || hold === true,
    });
  }

  #set(change: Partial<LoadState<T>>): void {
    this.#state = { ...this.#state, ...change };
    this.#show(this.#state);
  }
}
