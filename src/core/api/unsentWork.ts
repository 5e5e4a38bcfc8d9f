import { isPersonHere, onPersonLeft } from "./sessionEnd";

export type UnsentWork<Content> = ReturnType<typeof unsentWork<Content>>;

/**
 * What a person has typed and not sent, in the tab's memory: it outlasts a sign-in that runs out,
 * and is there for nobody else. Call it once, at module level; `key` tells one form from another.
 */
export function unsentWork<Content>() {
  const kept = new Map<string, Content>();
  onPersonLeft(() => kept.clear());
  return {
    read: (userId: string, key: string) => (isPersonHere(userId) ? kept.get(key) : undefined),
    names: (userId: string) => (isPersonHere(userId) ? [...kept.keys()] : []),
    isEmpty: (userId: string) => !isPersonHere(userId) || kept.size === 0,
    /** Keeps nothing for a user who has left meanwhile. */
    keep(userId: string, key: string, content: Content) {
      if (isPersonHere(userId)) kept.set(key, content);
    },
    drop(userId: string, key: string) {
      if (isPersonHere(userId)) kept.delete(key);
    },
  };
}
