import { csrfCookie, csrfValue, storeSession } from "./session";

/** Asks the server who is signed in, and fails unless it is still the user of this tab. */
type Ask = () => Promise<void>;

interface Guard {
  ask: Ask;
  onLost: () => void;
}

let guard: Guard | undefined;
let asking: Promise<void> | undefined;
let confirmedCookie = "";
let isLost = false;

/**
 * All tabs share the browser's cookies: a colleague who signs in in another tab would read and write
 * in this one too. Until the answer is called, requests wait for `ask` whenever that may be so.
 */
export function guardSignIn(by: Guard): () => void {
  guard = by;
  return () => {
    guard = undefined;
  };
}

/** To be told when a request was refused because nobody is signed in. */
export function signInLost(): void {
  isLost = true;
  guard?.onLost();
}

/** The way on from a form that was left open over the end of its sign-in; none while it lasts. */
export const wayToSignIn = () =>
  isLost && guard ? () => void guard?.ask().catch(() => {}) : undefined;

/** To be told of the same person's sign-in, with the cookie's value from before the question. */
export async function confirmSignIn(cookie: string): Promise<void> {
  confirmedCookie = cookie;
  isLost = false;
  // The same person has signed in again in another tab.
  if (cookie && cookie !== csrfValue()) await storeSession({ csrf: cookie });
}

export const signInChanged = () => csrfCookie() !== confirmedCookie;

/** Completes when requests are still those of the tab's user. */
export async function ownSignIn(): Promise<void> {
  // Without a cookie nobody is signed in, which the request's own answer tells.
  if (!guard || !csrfCookie() || !signInChanged()) return;
  asking ??= guard.ask().finally(() => {
    asking = undefined;
  });
  await asking;
}
