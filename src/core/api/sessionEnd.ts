import { tabStorage } from "./tabStorage";

type Forget = () => void;

const atEveryEnd = new Set<Forget>();
const withThePerson = new Set<Forget>();

/**
 * The user whose data this tab may hold; empty before the first sign-in and after signing out. It
 * survives a reload, as other entries of the tab do.
 */
let person = tabStorage.read("vs_user") ?? "";
let isLasting = false;

/**
 * Calls `forget` whenever the session ends for any reason. For caches, streams, recordings and
 * timers, which must never reach the next person. Returns the function that unsubscribes.
 */
export function onSessionEnd(forget: Forget): () => void {
  atEveryEnd.add(forget);
  return () => atEveryEnd.delete(forget);
}

/**
 * Calls `forget` when the user signs out or someone else signs in, but not when their session
 * merely expires: for what the same user still needs when they come back.
 */
export function onPersonLeft(forget: Forget): () => void {
  withThePerson.add(forget);
  return () => withThePerson.delete(forget);
}

/**
 * Whether the tab's data belongs to this user. Work that ends late must check this before it stores
 * anything.
 */
export const isPersonHere = (userId: string) => userId !== "" && userId === person;

/** Whether the tab's user has a session, as far as the client knows. */
export const isSignedIn = () => isLasting;

/**
 * Call this with the user of each response about who is signed in, before rendering anything of
 * theirs.
 */
export function personEntered(userId: string): void {
  if (isLasting && userId === person) return;
  if (person && userId !== person) personLeft();
  person = userId;
  isLasting = true;
  // The end of a session has emptied the storage, even if the same user comes back.
  tabStorage.write("vs_user", userId);
}

/** The user signed out. */
export function personLeft(): void {
  person = "";
  sessionLost();
  runAll(withThePerson);
}

/** The session ended elsewhere; the same user may come back. */
export function sessionLost(): void {
  isLasting = false;
  runAll(atEveryEnd);
}

function runAll(forgets: Set<Forget>): void {
  for (const forget of [...forgets]) {
    try {
      forget();
    } catch (failure) {
      // One failure must not keep the other callbacks from running.
      reportError(failure);
    }
  }
}
