import { type SignInResponse, storeSession } from "../core/api/session";
import { isNativeApp } from "../core/phone/platform";

/** Call this with the response to a sign-in. Fails if the device can't keep the session. */
export async function startSession(response: SignInResponse): Promise<void> {
  if (!isNativeApp && !keepsCookies()) {
    throw new Error(
      "Przeglądarka blokuje pliki cookie, a bez nich nie można się zalogować. Zezwól na nie tej stronie i spróbuj ponownie.",
    );
  }
  await storeSession(response);
}

/** `navigator.cookieEnabled` is true even where the user has blocked cookies. */
function keepsCookies(): boolean {
  // biome-ignore lint/suspicious/noDocumentCookie: Firefox 125 and Safari 16 have no Cookie Store API.
  document.cookie = "vs_test=1; Max-Age=5; SameSite=Strict";
  return document.cookie.includes("vs_test=1");
}
