import { apiJson } from "./client";
import { csrfCookie, sessionGeneration } from "./session";

interface Asked {
  answer: Promise<unknown>;
  /** The data of the response, once it has arrived. */
  data?: unknown;
  signIn: string;
}

const SOON = 10_000;

const asked = new Map<string, Asked>();

const currentSignIn = () => `${sessionGeneration()} ${csrfCookie()}`;

/**
 * Prefetches what a screen will need while the screen's own code still loads. The response expires
 * only some time after `screen` has settled, since that can take long on a slow device or network.
 */
export function askAhead<T>(path: string, screen?: Promise<unknown>): Promise<T> {
  const known = asked.get(path);
  if (known) return known.answer as Promise<T>;
  const answer = apiJson<T>(path);
  const own: Asked = { answer, signIn: currentSignIn() };
  const cookie = csrfCookie();
  const forget = () => {
    // The same path may have been requested again in the meantime.
    if (asked.get(path) === own) asked.delete(path);
  };
  answer.then(
    (data) => {
      own.data = data;
      // Don't cache null: fetch it again next time.
      if (data === null) forget();
    },
    () => {
      // The consumer must see this failure, even if this request ended the session.
      if (csrfCookie() === cookie) own.signIn = currentSignIn();
    },
  );
  asked.set(path, own);
  const growOld = () => setTimeout(forget, SOON);
  if (screen) void screen.then(growOld, growOld);
  else growOld();
  return answer;
}

/** Uses the prefetched response if there is one for this user; otherwise sends the request. */
export function readJson<T>(path: string, signal?: AbortSignal): Promise<T> {
  return (takeAhead(path)?.answer as Promise<T> | undefined) ?? apiJson<T>(path, { signal });
}

/**
 * A prefetched response that has already arrived, for the first render. React may render twice or
 * discard a render, so only an effect may consume it, with `takeAhead`.
 */
export const hereAlready = <T>(path: string) =>
  isUntaken(path) ? (asked.get(path)?.data as T | undefined) : undefined;

/** Whether a prefetched response is unused and belongs to the current session. */
export const isUntaken = (path: string) => asked.get(path)?.signIn === currentSignIn();

/** Each response is used once; a later reader sends a new request. */
export function takeAhead(path: string): Asked | undefined {
  const known = isUntaken(path) ? asked.get(path) : undefined;
  asked.delete(path);
  return known;
}
