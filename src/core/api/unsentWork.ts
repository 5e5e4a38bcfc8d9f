import { Listeners } from "../Listeners";
import { isPersonHere, isSignedIn, onPersonLeft, onSessionEnd } from "./sessionEnd";
import { tabStorage } from "./tabStorage";

export type UnsentWork<Content> = ReturnType<typeof unsentWork<Content>>;

interface Storing<Content> {
  /** The name under which a reload finds it, and a phone that had dropped the tab. */
  storedAs?: string;
  /** Makes plain data of a content; nothing of one that must not leave the tab's memory. */
  pack?: (content: Content) => unknown;
  unpack?: (packed: never) => Content;
}

/** Each stores what it keeps, and answers whether a reload would lose nothing of it. */
const stores = new Set<() => boolean>();

/**
 * What a person has typed and not sent, in the tab's memory: it outlasts a sign-in that runs out,
 * and is there for nobody else. Call it once, at module level; `key` tells one form from another.
 */
export function unsentWork<Content>({ storedAs, pack, unpack }: Storing<Content> = {}) {
  const entry = storedAs && (`vs_unsent:${storedAs}` as const);
  const kept = new Map<string, Content>(entry ? readStored(entry, unpack) : []);
  const listeners = new Listeners();
  let isStored = kept.size > 0;
  let changes = 0;

  function changed(): void {
    changes += 1;
    listeners.notify();
  }

  function store(): boolean {
    // Without a sign-in the tab's storage holds nothing of anybody's.
    if (!entry || !isSignedIn()) return isStored || kept.size === 0;
    const packed = [...kept]
      .map(([key, content]) => [key, pack ? pack(content) : content] as const)
      .filter(([, content]) => content !== undefined);
    if (!packed.length) tabStorage.remove(entry);
    isStored = !packed.length || tabStorage.write(entry, JSON.stringify(packed));
    return isStored && packed.length === kept.size;
  }
  stores.add(store);

  onPersonLeft(() => {
    kept.clear();
    changed();
  });
  onSessionEnd(() => {
    isStored = false;
    if (entry) tabStorage.remove(entry);
  });

  return {
    read: (userId: string, key: string) => (isPersonHere(userId) ? kept.get(key) : undefined),
    names: (userId: string) => (isPersonHere(userId) ? [...kept.keys()] : []),
    /** Keeps nothing for a user who has left meanwhile. */
    keep(userId: string, key: string, content: Content) {
      if (!isPersonHere(userId)) return;
      kept.set(key, content);
      changed();
    },
    drop(userId: string, key: string) {
      // What has been sent must not come back, even if the tab ends without a word.
      if (!isPersonHere(userId) || !kept.delete(key)) return;
      store();
      changed();
    },
    /** For whoever shows what waits: `read` answers another number after each change. */
    changes: {
      read: () => changes,
      follow: listeners.listen,
    },
  };
}

/** Stores all unsent work; answers whether a reload would lose nothing of it. */
export const storeUnsentWork = () => [...stores].map((store) => store()).every(Boolean);

function readStored<Content>(
  entry: Parameters<typeof tabStorage.read>[0],
  unpack: Storing<Content>["unpack"],
): [string, Content][] {
  try {
    const packed: [string, never][] = JSON.parse(tabStorage.read(entry) ?? "[]");
    return packed.map(([key, content]) => [key, unpack ? unpack(content) : content]);
  } catch {
    // It was stored by another version of this client.
    return [];
  }
}

if (typeof window !== "undefined") {
  window.addEventListener("pagehide", storeUnsentWork);
  // A phone drops a tab that nobody sees without a further word.
  window.addEventListener("visibilitychange", () => {
    if (document.visibilityState === "hidden") storeUnsentWork();
  });
}
