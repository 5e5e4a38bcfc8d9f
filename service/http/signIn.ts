import { createHash, randomBytes, randomUUID, timingSafeEqual } from "node:crypto";
import type { Context } from "hono";
import { deleteCookie, getCookie, setCookie } from "hono/cookie";
import type { Store } from "../store/openStore";
import { sha256 } from "../store/sha256";
import type { User } from "../store/users";
import type { Call, SignedIn } from "./call";
import { Refusal } from "./refusal";

export const SESSION_COOKIE = "vs_session";
export const CSRF_COOKIE = "vs_csrf";
const LIFETIME_SECONDS = 43_200;

/**
 * Opens a session. A user who needs a second factor must confirm it before the session allows
 * anything else.
 */
export function openSession(
  store: Store,
  user: User,
  device = "",
): { token: string; csrf: string } {
  const token = randomBytes(32).toString("base64url");
  const now = Date.now();
  store.sessions.save({
    id: randomUUID(),
    tokenHash: sha256(token),
    userId: user.id,
    device: device.slice(0, 300),
    mfaPending: user.mfaRequired,
    mfaSecret: "",
    createdAt: new Date(now).toISOString(),
    expiresAt: new Date(now + LIFETIME_SECONDS * 1000).toISOString(),
  });
  return { token, csrf: csrfOf(token) };
}

/** Makes the browser send the session's token with each request. */
export function setSessionCookies(
  { http, origin }: Call,
  { token, csrf }: ReturnType<typeof openSession>,
): void {
  // The browser must never send a cookie from an HTTPS connection over plain HTTP. The request
  // doesn't show whether the browser used HTTPS, since a proxy may forward it as plain HTTP.
  const secure = origin.startsWith("https:");
  const options = { path: "/", sameSite: "Lax", maxAge: LIFETIME_SECONDS, secure } as const;
  setCookie(http, SESSION_COOKIE, token, { ...options, httpOnly: true });
  setCookie(http, CSRF_COOKIE, csrf, options);
}

export function deleteSessionCookies(http: Context): void {
  deleteCookie(http, SESSION_COOKIE, { path: "/" });
  deleteCookie(http, CSRF_COOKIE, { path: "/" });
}

/** Finds the session by the phone app's token or the browser's cookie. */
export function readSignIn(store: Store, http: Context): SignedIn | undefined {
  const session = store.sessions.find(tokenOf(http));
  const user = session && store.people.user(session.userId);
  const school = user && store.people.school(user.schoolId);
  return session && user?.active && school ? { session, user, school } : undefined;
}

/**
 * A page of another origin can send the cookie, but can't read the value that the header must
 * repeat.
 */
export function checkCsrf(http: Context): void {
  const expected = Buffer.from(csrfOf(tokenOf(http)));
  const sent = Buffer.from(http.req.header("X-CSRF-Token") ?? "");
  if (sent.length !== expected.length || !timingSafeEqual(sent, expected)) {
    throw new Refusal(
      403,
      "Nie udało się potwierdzić, że to Twoja czynność. Odśwież stronę i spróbuj ponownie.",
      "CSRF",
    );
  }
}

/**
 * Without a session there is no CSRF value. A page of another site could send a form and so sign
 * its visitor in to a stranger's account, but it can't send JSON unless CORS allows it.
 */
export function checkJson(http: Context): void {
  if (http.req.header("Content-Type")?.startsWith("application/json")) return;
  throw new Refusal(415, "Nie udało się odczytać wysłanych danych. Spróbuj ponownie.", "NOT_JSON");
}

const tokenOf = (http: Context) =>
  /^Bearer (.+)$/.exec(http.req.header("Authorization") ?? "")?.[1] ??
  getCookie(http, SESSION_COOKIE) ??
  "";

/** Derived from the session's token, so it expires with the session and needs no storage. */
const csrfOf = (token: string) => createHash("sha256").update(`csrf:${token}`).digest("base64url");
