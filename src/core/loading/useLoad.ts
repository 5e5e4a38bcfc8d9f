import { useEffect, useState } from "react";
import { prefetchedData } from "../api/prefetch";
import type { SchoolEvent } from "../school/schoolEvents";
import { Loader, type LoadRules, type LoadState, pathOf } from "./Loader";
import { useBackOnline } from "./useBackOnline";

/** The events after which a screen may reload: the server's, and the user's return to the page. */
type LoadEvent = SchoolEvent | "visible";

interface LoadOptions<T> extends LoadRules<T> {
  /** The events that reload the data. With `visible`, they are ignored while the page is hidden. */
  on?: readonly LoadEvent[];
  /** Milliseconds to wait before loading a new key, for keys that the user types. */
  delay?: number;
}

export interface Loaded<T> {
  data: T | undefined;
  error: string;
  /** There is nothing to show yet: the first request for this key, or a retry after a failure. */
  loading: boolean;
  /** A request is running, even if there is data to show. */
  busy: boolean;
  /** The server may have newer data, and a reload is still to do. */
  stale: boolean;
  /** Loads again. Resolves when loading ends, and never rejects. */
  reload: () => Promise<void>;
  /** Changes the shown data, for example to add the result of another request. */
  change: (change: (data: T) => T) => void;
}

const noEvents: readonly LoadEvent[] = [];

/** Loads the data of `key`, and again whenever the key changes. Without a key it loads nothing. */
export function useLoad<T>(key: string | undefined, options: LoadOptions<T> = {}): Loaded<T> {
  const { on = noEvents, holdReloads = false, delay = 0, keepLast = false } = options;
  const [state, setState] = useState(() => firstState(key, options));
  const [loader] = useState(() => new Loader<T>(state, options, setState));
  loader.rules = options;

  useEffect(() => loader.open(key, delay), [loader, key, delay]);

  // A failed request is repeated once the device is online again.
  useBackOnline(state.error ? loader.reloadAfterEvent : undefined);

  const events = on.join(" ");
  useEffect(() => {
    const names = events.split(" ").filter(Boolean);
    const onlyWhileVisible = names.includes("visible");
    const onEvent = () => {
      if (!onlyWhileVisible || document.visibilityState === "visible") loader.reloadAfterEvent();
    };
    const listen = (name: string): (() => void) => {
      const [target, event] = name === "visible" ? [document, "visibilitychange"] : [window, name];
      target.addEventListener(event, onEvent);
      return () => target.removeEventListener(event, onEvent);
    };
    const removers = names.map(listen);
    return () => {
      for (const stop of removers) stop();
    };
  }, [events, loader]);

  const { stale } = state;
  useEffect(() => {
    if (stale && !holdReloads) loader.release();
  }, [stale, holdReloads, loader]);

  const isCurrentKey = state.key === key;
  const data = state.dataKey === key || keepLast ? state.data : undefined;
  const error = isCurrentKey ? state.error : "";
  const busy = key !== undefined && (state.busy || !isCurrentKey);
  const { reload, change } = loader;
  return { data, error, loading: busy && data === undefined, busy, stale, reload, change };
}

/** Prefetched data is shown at once, without another request. */
function firstState<T>(key: string | undefined, { read, addDefaults }: LoadRules<T>): LoadState<T> {
  const nothing = { error: "", busy: false, stale: false };
  const response = key && !read ? prefetchedData<T>(pathOf(key)) : undefined;
  if (response === undefined) return nothing;
  return { ...nothing, key, data: addDefaults ? addDefaults(response) : response, dataKey: key };
}
