/**
 * Entries that belong to the signed-in user of this tab. Signing out removes them all, so that the
 * next person at the same tab finds nothing of the last.
 */
const userEntries = ["vs_csrf", "vs_user", "vs_assignment", "vs_excuse_draft"] as const;
const userPrefixes = ["vs_push_probe:", "corvanta-assistant:"];

type UserEntry = (typeof userEntries)[number];

function attempt<T>(work: () => T): T | undefined {
  try {
    return work();
  } catch {
    // Blocked or full storage: the client goes on with what it holds in memory.
    return undefined;
  }
}

export const tabStorage = {
  read: (key: UserEntry) => attempt(() => sessionStorage.getItem(key)) ?? undefined,
  write: (key: UserEntry, value: string) => {
    attempt(() => sessionStorage.setItem(key, value));
  },
  remove: (key: UserEntry) => {
    attempt(() => sessionStorage.removeItem(key));
  },
  clearUser() {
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
