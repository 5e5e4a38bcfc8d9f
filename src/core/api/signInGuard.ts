import { csrfCookie, csrfValue, storeSession } from "./session";

/** Asks the server who is signed in, and fails unless it is still the user of this tab. */
type Ask = () => Promise<void>;

let ask: Ask | undefined;
let asking: Promise<void> | undefined;
let confirmedCookie = "";

/**
 * All tabs share the browser's cookies: a colleague who signs in in another tab would read and write
 * in this one too. Until the answer is called, requests wait for `ask` whenever that may be so.
 */
export function guardSignIn(question: Ask): () => void {
  ask = question;
  return () => {
    ask = undefined;
  };
}

/** To be told of the same person's sign-in, with the cookie's value from before the question. */
export async function confirmSignIn(cookie: string): Promise<void> {
  confirmedCookie = cookie;
  // The same person has signed in again in another tab.
  if (cookie && cookie !== csrfValue()) await storeSession({ csrf: cookie });
}

export const signInChanged = () => csrfCookie() !== confirmedCookie;

/** Completes when requests are still those of the tab's user. */
export async function ownSignIn(): Promise<void> {
  // Without a cookie nobody is signed in, which the request's own answer tells.
  if (!ask || !csrfCookie() || !signInChanged()) return;
  asking ??= ask().finally(() => {
    asking = undefined;
  });
  await asking;
}
