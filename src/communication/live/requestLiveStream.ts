import { apiOrigin, authHeaders } from "../../core/api/client";
import { isNativeApp } from "../../core/phone/platform";

/** Requests the live stream, which lasts too long for the usual API client. */
export async function requestLiveStream(signal: AbortSignal): Promise<Response> {
  const headers = await authHeaders();
  return fetch(`${apiOrigin}/api/v1/live`, {
    headers,
    cache: "no-store",
    credentials: isNativeApp ? "omit" : "include",
    signal,
  });
}
