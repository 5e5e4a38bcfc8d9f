import { isNativeApp } from "../phone/platform";
import { tabStorage } from "./tabStorage";
import { clearTabUser, endSession, onUserLeft } from "./tabUser";

const SESSION_LIFETIME = 43_200_000;

/** The part of a session that the phone keeps across restarts. */
interface StoredSession {
  token: string;
  csrf: string;
  expires: number;
}

export interface SignInResponse {
  csrf?: string;
  token?: string;
}

let token = "";
let csrf = "";
let generation = 0;

/** Resolves when a session stored on the phone has been read. Every request waits for it. */
export const sessionRestored: Promise<void> = isNativeApp ? restore() : Promise.resolve();

/** Grows at each start and end of a session, to recognise late responses for an earlier user. */
export const sessionGeneration = () => generation;

export const sessionToken = () => token;

export async function storeSession(response: SignInResponse): Promise<void> {
  generation += 1;
  csrf = response.csrf || csrf;
  token = response.token || token;
  if (!isNativeApp) {
    tabStorage.write("vs_csrf", csrf);
    return;
  }
  await sessionRestored;
  try {
    const store = await secureStore();
    await store.write("session", { token, csrf, expires: Date.now() + SESSION_LIFETIME });
  } catch {
    throw new Error(
      "Telefon nie pozwolił zapisać logowania. Uruchom go ponownie i spróbuj jeszcze raz.",
    );
  }
}

/** The user signed out: removes everything of theirs. */
export async function clearSession(): Promise<void> {
  const forgotten = forgetSession();
  tabStorage.clearUser();
  clearTabUser();
  await forgotten;
}

/** The session ended by itself: unsent input stays in this tab for the same user. */
export async function expireSession(): Promise<void> {
  const forgotten = forgetSession();
  tabStorage.withdrawUser();
  endSession();
  await forgotten;
}

async function forgetSession(): Promise<void> {
  generation += 1;
  token = "";
  csrf = "";
  if (!isNativeApp) return;
  try {
    await (await secureStore()).remove("session");
  } catch {
    // The stored token is useless now: the server has ended the session.
  }
}

onUserLeft(() => {
  tabStorage.clearUser();
  // If the next user has already signed in, keep their CSRF value.
  if (csrf && !isNativeApp) tabStorage.write("vs_csrf", csrf);
});

/** The CSRF value of the current session, from the first place that has one. */
export function csrfValue(): string {
  return csrf || csrfCookie() || tabStorage.read("vs_csrf") || "";
}

/** The value of the CSRF cookie. Every sign-in changes it, also one in another tab. */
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
    // If the key store can't be read, the user is signed out, but the app still works.
  }
}

function isStoredSession(entry: unknown): entry is StoredSession {
  return typeof entry === "object" && entry !== null && "expires" in entry && "token" in entry;
}

async function secureStore() {
  const { openSecureStore } = await import("../phone/secureStore");
  return openSecureStore();
}
