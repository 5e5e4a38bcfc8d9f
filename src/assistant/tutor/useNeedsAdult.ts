import { useSyncExternalStore } from "react";
import { isTabUser, onUserLeft } from "../../core/api/tabUser";
import { Listeners } from "../../core/Listeners";

/** Never stored on the device, where other users could find it. */
let isFlagged = false;
const listeners = new Listeners();

function setFlagged(next: boolean): void {
  isFlagged = next;
  listeners.notify();
}
onUserLeft(() => setFlagged(false));

/**
 * Whether the server flagged an answer because the user may need help from an adult. Kept outside
 * the panel, since the answer may arrive after the panel has closed. The setter ignores an answer
 * for a user who has signed out meanwhile.
 */
export function useNeedsAdult(userId: string) {
  const needsAdult = useSyncExternalStore(listeners.listen, () => isFlagged);
  return [needsAdult, (next: boolean) => setFlagged(next && isTabUser(userId))] as const;
}
