import { tabStorage } from "./tabStorage";

type Forget = () => void;

const atSessionEnd = new Set<Forget>();
const atUserChange = new Set<Forget>();

/**
 * The user whose data this tab may hold; empty before the first sign-in and after signing out. It
 * is stored, so that it survives a reload.
 */
let tabUser = tabStorage.read("vs_user") ?? "";
let hasSession = false;

/**
 * Calls `forget` whenever the session ends for any reason. For caches, streams, recordings and
 * timers, which must never reach the next person. Returns the function that unsubscribes.
 */
export function onSessionEnd(forget: Forget): () => void {
  atSessionEnd.add(forget);
  return () => atSessionEnd.delete(forget);
}

/**
 * Calls `forget` when the user signs out or someone else signs in, but not when their session
 * merely expires: for what the same user still needs when they come back.
 */
export function onUserLeft(forget: Forget): () => void {
  atUserChange.add(forget);
  return () => atUserChange.delete(forget);
}

/**
 * Whether the tab's data belongs to this user. Check this before you store something after a
 * delay.
 */
export const isTabUser = (userId: string) => userId !== "" && userId === tabUser;

/** Whether the tab's user has a session, as far as the client knows. */
export const isSignedIn = () => hasSession;

/** Call this whenever the server has confirmed who is signed in, before rendering their data. */
export function setTabUser(userId: string): void {
  if (hasSession && userId === tabUser) return;
  if (tabUser && userId !== tabUser) clearTabUser();
  tabUser = userId;
  hasSession = true;
  // The end of a session has emptied the storage, even if the same user comes back.
  tabStorage.write("vs_user", userId);
  tabStorage.storeAgain();
}

/** The user signed out, or someone else signed in. */
export function clearTabUser(): void {
  tabUser = "";
  endSession();
  runAll(atUserChange);
}

/** The session has ended; the same user may come back. */
export function endSession(): void {
  hasSession = false;
  runAll(atSessionEnd);
}

function runAll(callbacks: Set<Forget>): void {
  for (const forget of [...callbacks]) {
    try {
      forget();
    } catch (failure) {
      // One failure must not keep the other callbacks from running.
      reportError(failure);
    }
  }
}
