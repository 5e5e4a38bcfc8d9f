import { apiJson } from "./client";
import { csrfCookie, sessionGeneration } from "./session";

interface Asked {
  answer: Promise<unknown>;
  /** What the answer says, once it is here. */
  data?: unknown;
  signIn: string;
}

const SOON = 10_000;

const asked = new Map<string, Asked>();

const currentSignIn = () => `${sessionGeneration()} ${csrfCookie()}`;

/**
 * Asks for what a screen will need first while the screen itself is still on its way. The answer grows
 * old only once `screen` has settled: on a slow device or network that takes its time.
 */
export function askAhead<T>(path: string, screen?: Promise<unknown>): Promise<T> {
  const known = asked.get(path);
  if (known) return known.answer as Promise<T>;
  const answer = apiJson<T>(path);
  const own: Asked = { answer, signIn: currentSignIn() };
  const cookie = csrfCookie();
  const forget = () => {
    // Meanwhile the same may have been asked anew.
    if (asked.get(path) === own) asked.delete(path);
  };
  answer.then(
    (data) => {
      own.data = data;
      // What says nothing is asked for again.
      if (data === null) forget();
    },
    () => {
      // Whoever takes the answer hears of its failure, the end of its own sign-in included.
      if (csrfCookie() === cookie) own.signIn = currentSignIn();
    },
  );
  asked.set(path, own);
  const growOld = () => setTimeout(forget, SOON);
  if (screen) void screen.then(growOld, growOld);
  else growOld();
  return answer;
}

/** Reads what may have been asked ahead, for whoever needs it first while the same person is signed in. */
export function readJson<T>(path: string, signal?: AbortSignal): Promise<T> {
  return (takeAhead(path)?.answer as Promise<T> | undefined) ?? apiJson<T>(path, { signal });
}

/**
 * What was asked ahead and is here already, for whoever can draw it in their first picture. React may
 * draw twice, or throw a drawing away: only what it has kept says `takeAhead`, in an effect.
 */
export const hereAlready = <T>(path: string) =>
  isUntaken(path) ? (asked.get(path)?.data as T | undefined) : undefined;

/** Whether what was asked ahead still waits for its taker, and the same person is signed in. */
export const isUntaken = (path: string) => asked.get(path)?.signIn === currentSignIn();

/** The answer serves once: whoever needs the same later asks anew. */
export function takeAhead(path: string): Asked | undefined {
  const known = isUntaken(path) ? asked.get(path) : undefined;
  asked.delete(path);
  return known;
}
