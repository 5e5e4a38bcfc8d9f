import { useSyncExternalStore } from "react";
import { isTabUser, onUserLeft } from "../../core/api/tabUser";

/** Only in memory, so that other users of the device can't find out. */
let needed = false;
const followers = new Set<() => void>();

function set(next: boolean): void {
  needed = next;
  for (const tell of followers) tell();
}
onUserLeft(() => set(false));

function follow(tell: () => void): () => void {
  followers.add(tell);
  return () => followers.delete(tell);
}

/**
 * Whether a response was flagged, so that the link to an adult stays visible. It is kept outside
 * the panel, as the response may arrive after the user has left the conversation.
 */
export function useNeedsAdult(userId: string) {
  const needsAdult = useSyncExternalStore(follow, () => needed);
  return [needsAdult, (next: boolean) => set(next && isTabUser(userId))] as const;
}
