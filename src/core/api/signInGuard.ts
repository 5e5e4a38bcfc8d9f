import { csrfCookie, csrfValue, storeSession } from "./session";

/** Asks the server who is signed in; rejects unless it is still the user of this tab. */
type CheckUser = () => Promise<void>;

interface Guard {
  checkUser: CheckUser;
  onLost: () => void;
}

let guard: Guard | undefined;
let checking: Promise<void> | undefined;
let confirmedCookie = "";
let isLost = false;

/**
 * All tabs share the browser's cookies, so a colleague who signs in in another tab would also read
 * and write in this one. While the guard is active, requests wait for `checkUser` whenever the cookie
 * has changed. Returns the function that ends it.
 */
export function guardSignIn(by: Guard): () => void {
  guard = by;
  return () => {
    guard = undefined;
  };
}

/** Call this when a request was rejected because nobody is signed in. */
export function reportSignedOut(): void {
  isLost = true;
  guard?.onLost();
}

/**
 * For a form that is still open after the session has ended: returns the function that leads to
 * sign-in. Undefined while the session lasts.
 */
export const signInAction = () =>
  isLost && guard ? () => void guard?.checkUser().catch(() => {}) : undefined;

/**
 * Call this when the same user is still signed in, with the cookie's value from before the request.
 */
export async function confirmSignIn(cookie: string): Promise<void> {
  confirmedCookie = cookie;
  isLost = false;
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
