import { csrfCookie, csrfValue, storeSession } from "./session";

/** Asks the server who is signed in; rejects unless it is still the user of this tab. */
type CheckUser = () => Promise<void>;

interface Guard {
  checkUser: CheckUser;
  /** Called when the server has rejected a request because nobody is signed in. */
  onSessionLost: () => void;
}

let guard: Guard | undefined;
let checking: Promise<void> | undefined;
let confirmedCookie = "";
let isSessionLost = false;

/**
 * All tabs share the browser's cookies, so a colleague who signs in in another tab would also read
 * and write in this one. While the guard is active, requests wait for `checkUser` whenever the
 * cookie has changed. Returns the function that removes the guard.
 */
export function guardSignIn(newGuard: Guard): () => void {
  guard = newGuard;
  return () => {
    guard = undefined;
  };
}

/** Call this when a request was rejected because nobody is signed in. */
export function reportSignedOut(): void {
  isSessionLost = true;
  guard?.onSessionLost();
}

/**
 * For a form that is still open after the session has ended: returns the function that leads to
 * sign-in. Undefined while the session lasts.
 */
export const signInAction = () =>
  isSessionLost && guard ? () => void guard?.checkUser().catch(() => {}) : undefined;

/**
 * Call this when a response has shown that the same user is still signed in. `cookie` is the CSRF
 * cookie's value from before that request.
 */
export async function confirmSignIn(cookie: string): Promise<void> {
  confirmedCookie = cookie;
  isSessionLost = false;
  // The same user has signed in again in another tab.
  if (cookie && cookie !== csrfValue()) await storeSession({ csrf: cookie });
}

export const signInChanged = () => csrfCookie() !== confirmedCookie;

/** Rejects if another user has signed in in this browser since the last check. */
export async function ensureSameUser(): Promise<void> {
  // Without a cookie nobody is signed in; the response to the request will say so.
  if (!guard || !csrfCookie() || !signInChanged()) return;
  checking ??= guard.checkUser().finally(() => {
    checking = undefined;
  });
  await checking;
}
