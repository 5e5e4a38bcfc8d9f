import { authHeaders } from "../../../core/api/client";
import { reportSignedOut } from "../../../core/api/signInGuard";
import { unlessAborted } from "../../../core/loading/unlessAborted";
import { isNativeApp } from "../../../core/phone/platform";

type Fetch = typeof fetch;

let assistantFetchEndpoint = "";

/**
 * Adds the user's session to requests to the assistant's endpoint, since the assistant's script
 * does not know the session. Stays installed until the page closes.
 */
export function installAssistantFetch(endpoint: string): void {
  if (endpoint === assistantFetchEndpoint) return;
  assistantFetchEndpoint = endpoint;
  window.fetch = wrapFetchWithAssistantAuth(window.fetch, endpoint, authHeaders, isNativeApp);
}

export function wrapFetchWithAssistantAuth(
  send: Fetch,
  endpoint: string,
  loadSessionHeaders: () => Promise<Record<string, string>>,
  isNative: boolean,
): Fetch {
  return async (input, options) => {
    const request = input instanceof Request ? input : undefined;
    if (!(request?.url ?? String(input)).startsWith(endpoint)) return send(input, options);
    const headers = new Headers(options?.headers ?? request?.headers);
    const signal = options?.signal ?? request?.signal;
    const loading = loadSessionHeaders();
    const sessionHeaders = await (signal ? unlessAborted(loading, signal) : loading);
    for (const [name, value] of Object.entries(sessionHeaders)) headers.set(name, value);
    const credentials = isNative ? "omit" : "include";
    const response = await send(input, { ...options, headers, credentials });
    // Only a request that the user started may lead to the sign-in page. The script loads its
    // settings by itself.
    const isFromUser = (options?.method ?? request?.method) === "POST";
    if (isFromUser && response.status === 401) reportSignedOut();
    return response;
  };
}
