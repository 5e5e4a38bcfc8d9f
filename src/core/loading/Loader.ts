import { ApiError, errorText, UNREADABLE } from "../api/apiError";
import { readJson, takePrefetched } from "../api/prefetch";

export interface LoadRules<T> {
  /**
   * Reads the data. By default, the key is an API path; a suffix after `#` only makes the key
   * unique.
   */
  read?: (signal: AbortSignal) => Promise<T>;
  /** Adds defaults for missing keys of a response; see `withDefaults`. */
  addDefaults?: (response: T) => T;
  /** Merges a response into the shown data of the same key; by default it replaces the data. */
  merge?: (shown: T, response: T) => T;
  /** What a failure does to the data shown so far. `silent` keeps it and shows no error. */
  onFailure?: "drop" | "keep" | "silent";
  /**
   * True while the user has unsaved input. It delays reloads after events; `stale` is true while
   * one is delayed.
   */
  holdReloads?: boolean;
  /**
   * Whether the old key's data stays visible until the new key's arrives, as with the pages of a
   * list.
   */
  keepLast?: boolean;
}

export interface LoadState<T> {
  /** The key of the last finished request, even if it failed. */
  key?: string;
  data?: T;
  dataKey?: string;
  error: string;
  busy: boolean;
  /** The server may have newer data, and a reload is still to do. */
  stale: boolean;
}

interface RunningRequest {
  abort: () => void;
  /** An event came during this request, so another request must follow. */
  repeat: boolean;
}

export const pathOf = (key: string) => key.replace(/#.*/, "");

/**
 * Whether the user may no longer see the data, such as a child who is no longer in their care. A
 * proxy refuses requests with a web page, which is unreadable.
 */
const hasLostAccess = (failure: unknown) =>
  failure instanceof ApiError && failure.status === 403 && failure.message !== UNREADABLE;

/**
 * Decides when to load and which response to show. Only the newest request counts: a response for
 * an earlier key, or one that a newer request has overtaken, is ignored.
 */
export class Loader<T> {
  rules: LoadRules<T>;
  #state: LoadState<T>;
  #key: string | undefined;
  #running: RunningRequest | undefined;
  /** The initial data was prefetched, so the first key needs no request. */
  #hasInitialData: boolean;
  readonly #show: (state: LoadState<T>) => void;

  constructor(start: LoadState<T>, rules: LoadRules<T>, show: (state: LoadState<T>) => void) {
    this.#state = start;
    this.#key = start.key;
    this.#hasInitialData = start.data !== undefined;
    this.rules = rules;
    this.#show = show;
  }

  /** Starts loading this key's data. Returns the function that stops it. */
  open(key: string | undefined, delay = 0): () => void {
    const timer = this.#hasInitialData ? undefined : setTimeout(this.reload, delay);
    // Removes the prefetched response, since it may be used only once.
    if (this.#hasInitialData && key) takePrefetched(pathOf(key));
    this.#hasInitialData = false;
    this.#key = key;
    return () => {
      clearTimeout(timer);
      this.#running?.abort();
      this.#running = undefined;
    };
  }

  /** Resolves when loading ends, and never rejects. */
  readonly reload = () => this.#load(false);

  /** Call this when the data may have changed on the server. */
  readonly reloadAfterEvent = (): void => {
    if (this.rules.holdReloads) this.#set({ stale: true });
    else if (this.#running) this.#running.repeat = true;
    else void this.#load(true);
  };

  /** The user's input is gone: a reload that had to wait starts now. */
  release(): void {
    if (this.#state.stale) void this.#load(true);
  }

  readonly change = (change: (data: T) => T): void => {
    const { dataKey, data } = this.#state;
    if (dataKey === this.#key && data !== undefined) this.#set({ data: change(data) });
  };

  async #load(byEvent: boolean): Promise<void> {
    const key = this.#key;
    if (key === undefined) return;
    this.#running?.abort();
    const controller = new AbortController();
    const { signal } = controller;
    const request: RunningRequest = { abort: () => controller.abort(), repeat: false };
    this.#running = request;
    // If there is data, an old error stays visible beside it until the new request ends.
    const { data: shown, error } = this.#state;
    this.#set({ stale: false, error: shown === undefined ? "" : error, busy: true });
    try {
      const read = this.rules.read ?? ((signal) => readJson<T>(pathOf(key), signal));
      const response = await read(signal);
      if (signal.aborted) return;
      if (response === null) throw new ApiError(UNREADABLE);
      const { addDefaults, holdReloads } = this.rules;
      const data = addDefaults ? addDefaults(response) : response;
      // The user began to type during a reload that they did not request: ignore its response.
      if (byEvent && holdReloads) this.#set({ stale: true, busy: false });
      else this.#set({ key, data: this.#merged(key, data), dataKey: key, error: "", busy: false });
    } catch (failure) {
      if (signal.aborted) return;
      this.#fail(key, failure);
    }
    this.#running = undefined;
    // Any number of events during a request lead to exactly one more.
    if (request.repeat) await this.#load(true);
  }

  #merged(key: string, response: T): T {
    const { merge } = this.rules;
    const { dataKey, data } = this.#state;
    return merge && dataKey === key && data !== undefined ? merge(data, response) : response;
  }

  #fail(key: string, failure: unknown): void {
    const { onFailure = "drop", keepLast, holdReloads } = this.rules;
    const { dataKey, data, stale } = this.#state;
    const stays = onFailure !== "drop" && (dataKey === key || keepLast) && !hasLostAccess(failure);
    this.#set({
      key,
      data: stays ? data : undefined,
      error: onFailure === "silent" ? "" : errorText(failure),
      busy: false,
      // No reload follows while the user has unsaved input, so they need a way to request one.
      stale: stale || holdReloads === true,
    });
  }

  #set(change: Partial<LoadState<T>>): void {
    this.#state = { ...this.#state, ...change };
    this.#show(this.#state);
  }
}
