import { useSyncExternalStore } from "react";
import { isTabUser, onUserLeft } from "../../core/api/tabUser";
import { Listeners } from "../../core/Listeners";

/** Only in memory, so that other users of the device can't find out. */
let isFlagged = false;
const listeners = new Listeners();

function setFlagged(next: boolean): void {
  isFlagged = next;
  listeners.notify();
}
onUserLeft(() => setFlagged(false));

/**
 * Whether the server flagged a response because the user may need help from an adult. Stored outside
 * the panel, since the response may arrive after the user has left the conversation.
 */
export function useNeedsAdult(userId: string) {
  const needsAdult = useSyncExternalStore(listeners.listen, () => isFlagged);
  return [needsAdult, (next: boolean) => setFlagged(next && isTabUser(userId))] as const;
}
