import { apiJson } from "./client";
import { csrfCookie, sessionGeneration } from "./session";

interface Prefetched {
  response: Promise<unknown>;
  /** The data of the response, once it has arrived. */
  data?: unknown;
  /** Identifies the session that may use the response. */
  signIn: string;
}

const LIFETIME = 10_000;

const prefetched = new Map<string, Prefetched>();

const currentSignIn = () => `${sessionGeneration()} ${csrfCookie()}`;

/**
 * Prefetches what a screen will need while the screen's own code still loads. The response expires
 * only some time after `screen` has settled, since that can take long on a slow device or network.
 */
export function prefetch<T>(path: string, screen?: Promise<unknown>): Promise<T> {
  const known = prefetched.get(path);
  if (known) return known.response as Promise<T>;
  const response = apiJson<T>(path);
  const own: Prefetched = { response, signIn: currentSignIn() };
  const cookie = csrfCookie();
  const forget = () => {
    // The same path may have been requested again in the meantime.
    if (prefetched.get(path) === own) prefetched.delete(path);
  };
  response.then(
    (data) => {
      own.data = data;
      // Don't cache null: fetch it again next time.
      if (data === null) forget();
    },
    () => {
      // A 401 also ends the session. Renew `signIn`, so that the screen still gets this failure.
      if (csrfCookie() === cookie) own.signIn = currentSignIn();
    },
  );
  prefetched.set(path, own);
  const expireLater = () => setTimeout(forget, LIFETIME);
  if (screen) void screen.then(expireLater, expireLater);
  else expireLater();
  return response;
}

/** Uses the prefetched response if there is one for this user; otherwise sends the request. */
export function readJson<T>(path: string, signal?: AbortSignal): Promise<T> {
  return (takePrefetched(path)?.response as Promise<T> | undefined) ?? apiJson<T>(path, { signal });
}

/**
 * A prefetched response that has already arrived, for the first render. React may render twice or
 * discard a render, so only an effect may consume it, with `takePrefetched`.
 */
export const prefetchedData = <T>(path: string) =>
  isPrefetched(path) ? (prefetched.get(path)?.data as T | undefined) : undefined;

/** Whether a prefetched response is unused and belongs to the current session. */
export const isPrefetched = (path: string) => prefetched.get(path)?.signIn === currentSignIn();

/** Each response is used once; a later reader sends a new request. */
export function takePrefetched(path: string): Prefetched | undefined {
  const known = isPrefetched(path) ? prefetched.get(path) : undefined;
  prefetched.delete(path);
  return known;
}
