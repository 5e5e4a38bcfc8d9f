import { useSyncExternalStore } from "react";
import { isPersonHere, onPersonLeft } from "../../core/api/sessionEnd";

/** Only in memory: the device must not tell anyone else. */
let needed = false;
const followers = new Set<() => void>();

function set(next: boolean): void {
  needed = next;
  for (const tell of followers) tell();
}
onPersonLeft(() => set(false));

function follow(tell: () => void): () => void {
  followers.add(tell);
  return () => followers.delete(tell);
}

/**
 * Whether an answer was flagged, so that the way to an adult stays in sight. The answer may come
 * after the user has left the conversation, and must not be lost on them.
 */
export function useNeedsAdult(userId: string) {
  const needsAdult = useSyncExternalStore(follow, () => needed);
  return [needsAdult, (next: boolean) => set(next && isPersonHere(userId))] as const;
}
