import { Listeners } from "../Listeners";
import { isNativeApp } from "../phone/platform";
import { tabStorage } from "./tabStorage";
import { isSignedIn, isTabUser, onSessionEnd, onUserLeft } from "./tabUser";

export type UnsentWork<Content> = ReturnType<typeof unsentWork<Content>>;

interface StorageOptions<Content> {
  /** The storage name; with it, the work also survives a reload. */
  storedAs?: string;
  /** Converts content to plain data. Returns undefined for content that must stay in memory. */
  pack?: (content: Content) => unknown;
  /** Returns undefined for content that the user does not need any more. */
  unpack?: (packed: never) => Content | undefined;
  /** Whether signing out asks before the content is lost. By default, it always does. */
  isUnsent?: (content: Content) => boolean;
}

/** One kind of work whose code is loaded. */
interface Kind {
  /** Returns whether a reload would keep all of it. */
  store: () => boolean;
  hasUnsent: () => boolean;
}

const kinds = new Set<Kind>();

/** `isDone` is true for content that the user can lose without being asked; see `isUnsent`. */
type StoredEntry = [key: string, content: never, isDone?: boolean];

/**
 * Keeps what the user has typed but not sent. It survives the end of their session and is never
 * shown to anyone else. Call this once for each kind of form, at module level. In the functions
 * that it returns, `key` identifies the form.
 */
export function unsentWork<Content>(options: StorageOptions<Content> = {}) {
  const { storedAs, pack, unpack, isUnsent = () => true } = options;
  const entry = storedAs && (`vs_unsent:${storedAs}` as const);
  const kept = new Map<string, Content>(entry ? readStored(entry, unpack) : []);
  const listeners = new Listeners();
  let changeCount = 0;

  function reportChange(): void {
    changeCount += 1;
    listeners.notify();
  }

  function store(): boolean {
    if (!entry) return kept.size === 0;
    // Without a session, the browser's storage gets no user data.
    if (!isSignedIn()) return kept.size === 0 || tabStorage.read(entry) !== undefined;
    const packed = [...kept]
      .map(([key, content]) => [key, pack ? pack(content) : content, !isUnsent(content)] as const)
      .filter(([, content]) => content !== undefined);
    if (!packed.length) tabStorage.remove(entry);
    const isStored = !packed.length || tabStorage.write(entry, JSON.stringify(packed));
    return isStored && packed.length === kept.size;
  }
  kinds.add({ store, hasUnsent: () => [...kept.values()].some(isUnsent) });

  onUserLeft(() => {
    kept.clear();
    reportChange();
  });
  // From now on, only `kept` has the newest content.
  if (entry) onSessionEnd(() => tabStorage.remove(entry));

  return {
    read: (userId: string, key: string) => (isTabUser(userId) ? kept.get(key) : undefined),
    keys: (userId: string) => (isTabUser(userId) ? [...kept.keys()] : []),
    /** Keeps nothing for a user who has signed out in the meantime. */
    keep(userId: string, key: string, content: Content) {
      if (!isTabUser(userId)) return;
      kept.set(key, content);
      reportChange();
    },
    drop(userId: string, key: string) {
      if (!isTabUser(userId) || !kept.delete(key)) return;
      // Sent work must not come back, even if the tab closes without an event.
      store();
      reportChange();
    },
    /** For components that show unsent work: `read` returns another number after each change. */
    changes: {
      read: () => changeCount,
      subscribe: listeners.listen,
    },
  };
}

/** Stores all unsent work; returns whether a reload would keep everything. */
export const storeUnsentWork = () =>
  [...kinds].map(({ store }) => store()).every(Boolean) && tabStorage.storesUnsentWork();

/** Whether the user would lose anything by signing out. */
export function hasUnsentWork(): boolean {
  if ([...kinds].some(({ hasUnsent }) => hasUnsent())) return true;
  // After a reload, the code of a screen is not loaded until it opens.
  storeUnsentWork();
  const stored = [...tabStorage.unsentWork().values()].flatMap(storedEntries);
  return stored.some(([, , isDone]) => !isDone);
}

function readStored<Content>(
  entry: Parameters<typeof tabStorage.read>[0],
  unpack: StorageOptions<Content>["unpack"],
): [string, Content][] {
  try {
    return storedEntries(tabStorage.read(entry) ?? "").flatMap(
      ([key, content]): [string, Content][] => {
        const unpacked = unpack ? unpack(content) : content;
        return unpacked === undefined ? [] : [[key, unpacked]];
      },
    );
  } catch {
    // Another version of the client stored it.
    return [];
  }
}

function storedEntries(text: string): StoredEntry[] {
  try {
    return JSON.parse(text);
  } catch {
    return [];
  }
}

if (typeof window !== "undefined") {
  window.addEventListener("pagehide", storeUnsentWork);
  // A phone may discard a hidden tab without any further event.
  window.addEventListener("visibilitychange", () => {
    if (document.visibilityState === "hidden") storeUnsentWork();
  });
  // A browser may crash, or end with the computer, without any event at all. Chrome limits how often
  // it writes to the disk: with more frequent changes, it would remove sent work late, which would
  // then come back after a crash.
  if (!isNativeApp) setInterval(storeUnsentWork, 120_000);
}
