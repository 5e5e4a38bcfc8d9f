import { apiJson, apiOrigin, authHeaders } from "../../core/api/client";
import { isNativeApp } from "../../core/phone/platform";

/** Requests the live stream, which lasts too long for the usual API client. */
export async function requestLiveStream(signal: AbortSignal): Promise<Response> {
  const headers = await authHeaders();
  const response = await fetch(`${apiOrigin}/api/v1/live`, {
    headers,
    cache: "no-store",
    credentials: isNativeApp ? "omit" : "include",
    signal,
  });
  // Only a usual request tells whether the session has ended, and then rejects.
  if (response.status === 401) await apiJson("/auth/me", { signal });
  return response;
}
