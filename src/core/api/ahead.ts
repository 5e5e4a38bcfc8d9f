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

/** Asks for what a screen will need first while the screen itself is still on its way. */
export function askAhead<T>(path: string): Promise<T> {
  const known = asked.get(path);
  if (known) return known.answer as Promise<T>;
  const answer = apiJson<T>(path);
  const own: Asked = { answer, signIn: currentSignIn() };
  const cookie = csrfCookie();
  answer.then(
    (data) => {
      own.data = data;
    },
    () => {
      // Whoever takes the answer hears of its failure, the end of its own sign-in included.
      if (csrfCookie() === cookie) own.signIn = currentSignIn();
    },
  );
  asked.set(path, own);
  setTimeout(() => asked.delete(path), SOON);
  return answer;
}

/** Reads what may have been asked ahead, for whoever needs it first while the same person is signed in. */
export function readJson<T>(path: string, signal?: AbortSignal): Promise<T> {
  return (take(path)?.answer as Promise<T> | undefined) ?? apiJson<T>(path, { signal });
}

/** What was asked ahead and is here already, for whoever can draw it in their first picture. */
export function hereAlready<T>(path: string): T | undefined {
  return asked.get(path)?.data === undefined ? undefined : (take(path)?.data as T | undefined);
}

/** Whether what was asked ahead still waits for its taker, and the same person is signed in. */
export const isUntaken = (path: string) => asked.get(path)?.signIn === currentSignIn();

function take(path: string): Asked | undefined {
  const known = isUntaken(path) ? asked.get(path) : undefined;
  asked.delete(path);
  return known;
}
