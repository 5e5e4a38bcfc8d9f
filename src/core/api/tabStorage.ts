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

/** Entries that the browser would not store. Screens can still pass them on to each other. */
const unstored = new Map<UserEntry, string>();

export const tabStorage = {
  read: (key: UserEntry) =>
    unstored.get(key) ?? attempt(() => sessionStorage.getItem(key)) ?? undefined,
  /** Returns whether the browser has stored it, so that a reload finds it. */
  write(key: UserEntry, value: string): boolean {
    unstored.set(key, value);
    attempt(() => {
      sessionStorage.setItem(key, value);
      unstored.delete(key);
    });
    return !unstored.has(key);
  },
  remove(key: UserEntry) {
    unstored.delete(key);
    attempt(() => sessionStorage.removeItem(key));
  },
  clearUser() {
    unstored.clear();
    attempt(() => {
      for (const key of Object.keys(sessionStorage)) {
        const mine = userEntries.some((entry) => entry === key);
        if (mine || userPrefixes.some((prefix) => key.startsWith(prefix))) {
          sessionStorage.removeItem(key);
        }
      }
    });
  },
};
