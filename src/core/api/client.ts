import { currentLocale } from "../locale/locale";
import { isNativeApp } from "../phone/platform";
import { ApiError, type ApiIssue, UNREACHABLE, UNREADABLE } from "./apiError";
import { takeEarlyBootstrap } from "./earlyBootstrap";
import { eitherSignal } from "./eitherSignal";
import { countSentWrite } from "./sentWrites";
import {
  clearSession,
  csrfValue,
  expireSession,
  sessionGeneration,
  sessionRestored,
  sessionToken,
} from "./session";
import { ensureSameUser, reportSignedOut } from "./signInGuard";

/** The page's own origin; inside the phone app, the public server. */
export const apiOrigin: string = isNativeApp ? import.meta.env.VITE_PUBLIC_ORIGIN : "";

const OFFLINE_FAILURE =
  "Jesteś offline. Połącz się z internetem, aby odczytać aktualne dane szkoły.";

/** Sends one request to the server and returns the response if its status is 2xx. */
export async function apiFetch(path: string, options: RequestInit = {}): Promise<Response> {
  await sessionRestored;
  // The response to this request itself says who is signed in.
  const isBootstrap = path === "/bootstrap";
  if (!isBootstrap) await ensureSameUser();
  const generation = sessionGeneration();
  const response = await send(path, options);
  // A colleague may have signed in meanwhile, and the data could be theirs. A successful write
  // needs no check: it carried this user's CSRF value.
  if (!isBootstrap && (isRead(options) || !response.ok)) await ensureSameUser();
  const isSameSession = () => generation === sessionGeneration();
  const signsOut = path === "/auth/logout" || path === "/auth/logout-all";

  if (!response.ok) {
    const error = await readError(response);
    if (response.status === 401 && !path.startsWith("/auth/login") && isSameSession()) {
      await (signsOut ? clearSession() : expireSession());
      if (!signsOut && !isBootstrap) reportSignedOut();
    }
    throw error;
  }
  if (signsOut) {
    // A school's network may respond with a page of its own. Then the session goes on.
    try {
      await response.clone().json();
    } catch {
      throw new ApiError(UNREADABLE);
    }
    if (isSameSession()) await clearSession();
  }
  return response;
}

export async function apiJson<T>(path: string, options?: RequestInit): Promise<T> {
  const response = await apiFetch(path, options);
  return response.json();
}

export function apiSend<T = unknown>(path: string, value?: unknown, method = "POST"): Promise<T> {
  return apiJson<T>(path, { method, body: JSON.stringify(value) });
}

export async function apiBlob(path: string, options?: RequestInit): Promise<Blob> {
  const response = await apiFetch(path, options);
  return response.blob();
}

/** The sign-in headers, for a request that can't go through `apiFetch`. */
export async function authHeaders(): Promise<Record<string, string>> {
  await sessionRestored;
  await ensureSameUser();
  return { "X-CSRF-Token": csrfValue(), ...phoneHeaders() };
}

function phoneHeaders(): Record<string, string> {
  const token = sessionToken();
  return {
    ...(isNativeApp && { "X-VovazEzozer-Native": "1" }),
    ...(token && { Authorization: `Bearer ${token}` }),
  };
}

async function send(path: string, options: RequestInit): Promise<Response> {
  const headers = new Headers(options.headers);
  headers.set("Accept-Language", currentLocale());
  if (options.body != null && !(options.body instanceof FormData)) {
    headers.set("Content-Type", "application/json");
  }
  if (!isRead(options)) headers.set("X-CSRF-Token", csrfValue());
  for (const [name, value] of Object.entries(phoneHeaders())) headers.set(name, value);

  const timeout = AbortSignal.timeout(timeoutOf(path));
  if (!isRead(options)) countSentWrite();
  try {
    return await (takeEarlyBootstrap(path) ??
      fetch(`${apiOrigin}/api/v1${path}`, {
        ...options,
        headers,
        // The next person at this computer must not find the response in the browser's cache.
        cache: "no-store",
        credentials: isNativeApp ? "omit" : "include",
        signal: options.signal ? eitherSignal(options.signal, timeout) : timeout,
      }));
  } catch {
    throw new ApiError(navigator.onLine ? UNREACHABLE : OFFLINE_FAILURE);
  }
}

const isRead = ({ method = "GET" }: RequestInit) => ["GET", "HEAD"].includes(method.toUpperCase());

async function readError(response: Response): Promise<ApiError> {
  const body: { error?: string; code?: string; issues?: unknown } =
    (await response.json().catch(() => ({ error: UNREADABLE }))) ?? {};
  const issues = Array.isArray(body.issues) ? (body.issues as ApiIssue[]) : undefined;
  const message = body.error || "Nie udało się połączyć z serwerem.";
  return new ApiError(message, response.status, body.code, issues);
}

/** These read or write a whole year or school, which takes minutes for a large school. */
const bulkRequests =
  /^\/export\/journal\.xml$|^\/import\/[^/]+\/commit$|^\/school-years\/[^/]+\/(close$|archives\/)/;

/** The time-out in milliseconds: longer for AI models, scans and bulk requests. */
export function timeoutOf(path: string): number {
  if (bulkRequests.test(path)) return 600_000;
  if (path.startsWith("/ai/") || path === "/assessment/rubric" || path === "/studio/speech") {
    return 105_000;
  }
  return /^\/paper\/sheets\/[^/]+\/scan$/.test(path) ? 90_000 : 30_000;
}
