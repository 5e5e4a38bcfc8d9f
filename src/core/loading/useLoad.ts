import { useEffect, useState } from "react";
import { hereAlready } from "../api/ahead";
import type { SchoolEvent } from "../school/schoolEvents";
import { Loader, type LoadRules, type LoadState, pathOf } from "./Loader";
import { useBackOnline } from "./useBackOnline";

/** What a screen may follow: what the school announces, and its user coming back to it. */
type LoadEvent = SchoolEvent | "visible";

interface LoadOptions<T> extends LoadRules<T> {
  /**
   * Events on which the data loads again. With `visible` among them nothing loads for a page that
   * nobody sees.
   */
  on?: readonly LoadEvent[];
  /** Milliseconds to wait before a new key loads, for fields that the user types into. */
  delay?: number;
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

const noEvents: readonly LoadEvent[] = [];

/** Loads what `key` names, and again whenever the key changes; without a key it loads nothing. */
export function useLoad<T>(key: string | undefined, options: LoadOptions<T> = {}): Loaded<T> {
  const { on = noEvents, hold = false, delay = 0, keepLast = false } = options;
  const [state, setState] = useState(() => firstState(key, options));
  const [loader] = useState(() => new Loader<T>(state, options, setState));
  loader.rules = options;

  useEffect(() => loader.open(key, delay), [loader, key, delay]);

  // What failed is tried again as soon as the device is connected.
  useBackOnline(state.error ? loader.follow : undefined);

  const events = on.join(" ");
  useEffect(() => {
    const names = events.split(" ").filter(Boolean);
    const waitsForUser = names.includes("visible");
    const tell = () => {
      if (!waitsForUser || document.visibilityState === "visible") loader.follow();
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
  }, [events, loader]);

  const { stale } = state;
  useEffect(() => {
    if (stale && !hold) loader.release();
  }, [stale, hold, loader]);

  const own = state.key === key;
  const data = state.of === key || keepLast ? state.data : undefined;
  const error = own ? state.error : "";
  const busy = key !== undefined && (state.busy || !own);
  const { reload, change } = loader;
  return { data, error, loading: busy && data === undefined, busy, stale, reload, change };
}

/** What was asked ahead of the screen is drawn at once, with no load. */
function firstState<T>(key: string | undefined, { read, whole }: LoadRules<T>): LoadState<T> {
  const nothing = { error: "", busy: false, stale: false };
  const answer = key && !read ? hereAlready<T>(pathOf(key)) : undefined;
  if (answer === undefined) return nothing;
  return { ...nothing, key, data: whole ? whole(answer) : answer, of: key };
}
