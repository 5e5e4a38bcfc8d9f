import { isNativeApp } from "../phone/platform";

/**
 * Entries that belong to the tab's signed-in user. Signing out removes them all, so the next person
 * finds nothing.
 */
const userEntries = ["vs_csrf", "vs_user", "vs_assignment", "vs_excuse_draft"] as const;
const userPrefixes = ["vs_push_probe:", "vs_unsent:", "corvanta-assistant:"] as const;

type UserEntry = (typeof userEntries)[number] | `${(typeof userPrefixes)[number]}${string}`;

function attempt<T>(work: () => T): T | undefined {
  try {
    return work();
  } catch {
    // Storage is blocked or full.
    return undefined;
  }
}

/**
 * Entries in memory only: the browser would not store them, or their user has no session. Screens
 * can still pass them on to each other.
 */
const unstored = new Map<UserEntry, string>();

const isUnsentWork = (key: string): key is `vs_unsent:${string}` => key.startsWith("vs_unsent:");

/**
 * The phone app's web view loses `sessionStorage` when the system ends the app in the background.
 * Unsent input must survive that, together with the id of its user.
 */
const storageOf = (key: UserEntry) =>
  isNativeApp && (key === "vs_user" || isUnsentWork(key)) ? localStorage : sessionStorage;

export const tabStorage = {
  read: (key: UserEntry) =>
    unstored.get(key) ?? attempt(() => storageOf(key).getItem(key)) ?? undefined,
  /** Returns whether the browser has stored it, so that a reload finds it. */
  write(key: UserEntry, value: string): boolean {
    unstored.set(key, value);
    attempt(() => {
      storageOf(key).setItem(key, value);
      unstored.delete(key);
    });
    return !unstored.has(key);
  },
  remove(key: UserEntry) {
    unstored.delete(key);
    attempt(() => storageOf(key).removeItem(key));
  },
  /** All entries with unsent work, whether their screens' code is loaded or not. */
  unsentWork(): Map<UserEntry, string> {
    const stored = attempt(() => Object.keys(storageOf("vs_unsent:"))) ?? [];
    const keys = [...stored, ...unstored.keys()].filter(isUnsentWork);
    return new Map(keys.map((key) => [key, tabStorage.read(key) ?? ""]));
  },
  /** Whether a reload would keep all of it. */
  storesUnsentWork: () => ![...unstored.keys()].some(isUnsentWork),
  clearUser() {
    unstored.clear();
    attempt(() => clear(sessionStorage));
    if (isNativeApp) attempt(() => clear(localStorage));
  },
  /**
   * The session has ended by itself: empties the browser's storage, but keeps unsent work in memory.
   * A screen reads it when its code loads, perhaps after the same user has signed in again.
   */
  withdrawUser() {
    const unsent = tabStorage.unsentWork();
    tabStorage.clearUser();
    for (const [key, text] of unsent) unstored.set(key, text);
  },
  /** The same user is back: stores what was only in memory. */
  storeAgain() {
    for (const [key, value] of [...unstored]) tabStorage.write(key, value);
  },
};

function clear(storage: Storage): void {
  for (const key of Object.keys(storage)) {
    const isUserEntry =
      userEntries.some((entry) => entry === key) ||
      userPrefixes.some((prefix) => key.startsWith(prefix));
    if (isUserEntry) storage.removeItem(key);
  }
}
