import { useCallback, useEffect, useRef, useState } from "react";
import { hereAlready, readJson, takeAhead } from "../api/ahead";
import { ApiError, errorText, UNREADABLE } from "../api/apiError";
import type { SchoolEvent } from "../school/schoolEvents";
import { useBackOnline } from "./useBackOnline";

/** What a screen may follow: what the school announces, and its user coming back to it. */
type LoadEvent = SchoolEvent | "visible";

interface LoadOptions<T> {
  /** How the data is read; by default the key is an API path, and what follows `#` tells apart. */
  read?: (signal: AbortSignal) => Promise<T>;
  /** Adds what an answer lacks and its screen relies on; see `filled`. */
  whole?: (answer: T) => T;
  /** Joins an answer to what is shown of the same key; without it the answer takes its place. */
  join?: (shown: T, answer: T) => T;
  /** What a failure does to the data shown so far. */
  onFailure?: "drop" | "keep" | "silent";
  /**
   * Events on which the data loads again. With `visible` among them nothing loads for a page that
   * nobody sees.
   */
  on?: readonly LoadEvent[];
  /**
   * While the user has unsaved input, nothing loads that they did not ask for; `stale` tells that it
   * would have. What was missed loads once the input is gone.
   */
  hold?: boolean;
  /** Milliseconds to wait before a new key loads, for fields that the user types into. */
  delay?: number;
  /** Whether the last key's data stays until the new one's arrives, as the pages of one list do. */
  keepLast?: boolean;
}

export interface Loaded<T> {
  data: T | undefined;
  error: string;
  /** Nothing to show yet: the first load of this key, or a new try after one that failed. */
  loading: boolean;
  /** A load is under way, whether or not there is data to show meanwhile. */
  busy: boolean;
  /** Something changed on the server that is not shown yet. */
  stale: boolean;
  /** Loads again; completes with the load and never fails. */
  reload: () => Promise<void>;
  /** Changes what is shown of the current key, such as to add what another request has brought. */
  change: (change: (data: T) => T) => void;
}

interface State<T> {
  key?: string;
  data?: T;
  /** The key that the data belongs to: an earlier one while what followed has not arrived. */
  of?: string;
  error: string;
  busy: boolean;
}

const noEvents: readonly LoadEvent[] = [];

const pathOf = (key: string) => key.replace(/#.*/, "");

/**
 * Loads what `key` names, and again whenever the key changes; without a key it loads nothing. The
 * newest load wins: an answer for an earlier key, or one that a newer load has overtaken, is dropped.
 */
export function useLoad<T>(key: string | undefined, options: LoadOptions<T> = {}): Loaded<T> {
  const { on = noEvents, hold = false, delay = 0, keepLast = false } = options;
  const [state, setState] = useState<State<T>>(() => {
    const { read, whole } = options;
    const answer = key && !read ? hereAlready<T>(pathOf(key)) : undefined;
    if (answer === undefined) return { error: "", busy: false };
    return { error: "", busy: false, key, data: whole ? whole(answer) : answer, of: key };
  });
  const isHere = useRef(state.data !== undefined);
  const [stale, setStale] = useState(false);
  const flight = useRef<{ abort?: () => void; again?: boolean }>({});
  const current = useRef(options);
  current.current = options;

  const load = useCallback(
    async (byEvent: boolean) => {
      if (key === undefined) return;
      flight.current.abort?.();
      const controller = new AbortController();
      const { signal } = controller;
      const own = { abort: () => controller.abort(), again: false };
      flight.current = own;
      setStale(false);
      // The error of a try that showed nothing gives way to the new try; beside data it stays.
      setState((old) => ({ ...old, error: old.data === undefined ? "" : old.error, busy: true }));
      try {
        const read = current.current.read ?? ((signal) => readJson<T>(pathOf(key), signal));
        const answer = await read(signal);
        if (signal.aborted) return;
        if (answer === null) throw new ApiError(UNREADABLE);
        const { whole } = current.current;
        const data = whole ? whole(answer) : answer;
        // Input that began while an event's load was under way is worth more than its answer.
        if (byEvent && current.current.hold) {
          setStale(true);
          setState((old) => ({ ...old, busy: false }));
        } else {
          const { join } = current.current;
          setState((old) => {
            const shown = old.of === key ? old.data : undefined;
            const joined = join && shown !== undefined ? join(shown, data) : data;
            return { key, data: joined, of: key, error: "", busy: false };
          });
        }
      } catch (error) {
        if (signal.aborted) return;
        const { onFailure = "drop", keepLast } = current.current;
        const stays = (old: State<T>) => onFailure !== "drop" && (old.of === key || keepLast);
        setState((old) => ({
          ...old,
          key,
          data: stays(old) ? old.data : undefined,
          error: onFailure === "silent" ? "" : errorText(error),
          busy: false,
        }));
        // Whoever asked for the news in place of their input still needs a way to them.
        if (current.current.hold) setStale(true);
      }
      flight.current = {};
      // Any number of events during a request ask for exactly one more.
      if (own.again) await load(true);
    },
    [key],
  );
  const reload = useCallback(() => load(false), [load]);
  const change = useCallback(
    (change: (data: T) => T) =>
      setState((old) =>
        old.of === key && old.data !== undefined ? { ...old, data: change(old.data) } : old,
      ),
    [key],
  );

  useEffect(() => {
    const timer = isHere.current ? undefined : setTimeout(reload, delay);
    if (isHere.current && key) takeAhead(pathOf(key));
    isHere.current = false;
    return () => {
      clearTimeout(timer);
      flight.current.abort?.();
      flight.current = {};
    };
  }, [key, reload, delay]);

  const follow = useCallback(() => {
    if (current.current.hold) setStale(true);
    else if (flight.current.abort) flight.current.again = true;
    else void load(true);
  }, [load]);
  // What failed is tried again as soon as the device is connected.
  useBackOnline(state.error ? follow : undefined);

  const events = on.join(" ");
  useEffect(() => {
    const names = events.split(" ").filter(Boolean);
    const waitsForUser = names.includes("visible");
    const tell = () => {
      if (!waitsForUser || document.visibilityState === "visible") follow();
    };
    const listen = (name: string): (() => void) => {
      const [target, event] = name === "visible" ? [document, "visibilitychange"] : [window, name];
      target.addEventListener(event, tell);
      return () => target.removeEventListener(event, tell);
    };
    const stops = names.map(listen);
    return () => {
      for (const stop of stops) stop();
    };
  }, [events, follow]);

  useEffect(() => {
    if (stale && !hold) void load(true);
  }, [stale, hold, load]);

  const own = state.key === key;
  const data = state.of === key || keepLast ? state.data : undefined;
  const error = own ? state.error : "";
  const busy = key !== undefined && (state.busy || !own);
  return { data, error, loading: busy && data === undefined, busy, stale, reload, change };
}
