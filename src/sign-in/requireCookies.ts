import { isNativeApp } from "../core/phone/platform";

/**
 * Throws if the browser blocks cookies. Call this before the request that signs in: it would use up a
 * one-time link, and the session would still be lost.
 */
export function requireCookies(): void {
  if (isNativeApp) return;
  // `navigator.cookieEnabled` is true even where the user has blocked cookies.
  // biome-ignore lint/suspicious/noDocumentCookie: Firefox 125 and Safari 16 have no Cookie Store API.
  document.cookie = "vs_test=1; Max-Age=5; SameSite=Strict";
  if (document.cookie.includes("vs_test=1")) return;
  throw new Error(
    "Przeglądarka blokuje pliki cookie, a bez nich nie można się zalogować. Zezwól na nie tej stronie i spróbuj ponownie.",
  );
}
