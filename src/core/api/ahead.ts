import { apiJson } from "./client";
import { csrfCookie, sessionGeneration } from "./session";

interface Asked {
  answer: Promise<unknown>;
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
  // Whoever takes the answer hears of its failure.
  answer.catch(() => {});
  asked.set(path, { answer, signIn: currentSignIn() });
  setTimeout(() => asked.delete(path), SOON);
  return answer;
}

/** Reads what may have been asked ahead, for whoever needs it first while the same person is signed in. */
export function readJson<T>(path: string, signal?: AbortSignal): Promise<T> {
  const known = asked.get(path);
  asked.delete(path);
  const isOwn = known?.signIn === currentSignIn();
  return isOwn ? (known.answer as Promise<T>) : apiJson<T>(path, { signal });
}
