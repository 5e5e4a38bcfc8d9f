import { isNativeApp } from "../phone/platform";
import { onPersonLeft, personLeft, sessionLost } from "./sessionEnd";
import { tabStorage } from "./tabStorage";

const SIGN_IN_LIFETIME = 43_200_000;

/** What the phone keeps of a sign-in across restarts. */
interface StoredSession {
  token: string;
  csrf: string;
  expires: number;
}

export interface SignInAnswer {
  csrf?: string;
  token?: string;
}

let token = "";
let csrf = "";
let generation = 0;

/** Completes when a sign-in kept by the phone has been read; every request waits for it. */
export const sessionRestored: Promise<void> = isNativeApp ? restore() : Promise.resolve();

/** Raised by every sign-in and sign-out, so that a late answer can tell whose it was. */
export const sessionGeneration = () => generation;

export const sessionToken = () => token;

export async function storeSession(answer: SignInAnswer): Promise<void> {
  generation += 1;
  csrf = answer.csrf || csrf;
  token = answer.token || token;
  if (!isNativeApp) {
    tabStorage.write("vs_csrf", csrf);
    return;
  }
  await sessionRestored;
  const store = await secureStore();
  await store.write("session", { token, csrf, expires: Date.now() + SIGN_IN_LIFETIME });
}

/** The user signed out: nothing of theirs stays. */
export async function clearSession(): Promise<void> {
  const forgotten = forgetSession();
  personLeft();
  await forgotten;
}

/** The sign-in ended without the user: what they had not sent yet waits for them in this tab. */
export async function loseSession(): Promise<void> {
  const forgotten = forgetSession();
  sessionLost();
  await forgotten;
}

async function forgetSession(): Promise<void> {
  generation += 1;
  token = "";
  csrf = "";
  tabStorage.clearUser();
  if (!isNativeApp) return;
  try {
    await (await secureStore()).remove("session");
  } catch {
    // What stays in the store is of no use: the server has ended the sign-in.
  }
}

onPersonLeft(() => {
  tabStorage.clearUser();
  // Whoever comes in the last one's place has signed in already.
  if (csrf && !isNativeApp) tabStorage.write("vs_csrf", csrf);
});

/** The CSRF value of the current sign-in, from the first place that has one. */
export function csrfValue(): string {
  return csrf || csrfCookie() || tabStorage.read("vs_csrf") || "";
}

/** What the browser's cookie says; every sign-in, in whichever tab, gives it another value. */
export function csrfCookie(): string {
  const entry = document.cookie.split("; ").find((part) => part.startsWith("vs_csrf="));
  return entry?.split("=")[1] ?? "";
}

async function restore(): Promise<void> {
  try {
    const store = await secureStore();
    const entry = await store.read("session");
    if (isStoredSession(entry) && entry.expires > Date.now()) {
      token = entry.token;
      csrf = entry.csrf;
    } else {
      await store.remove("session");
    }
  } catch {
    // A key store that cannot be read leaves the user signed out, not the app unusable.
  }
}

function isStoredSession(entry: unknown): entry is StoredSession {
  return typeof entry === "object" && entry !== null && "expires" in entry && "token" in entry;
}

async function secureStore() {
  const { openSecureStore } = await import("../phone/secureStore");
  return openSecureStore();
}
