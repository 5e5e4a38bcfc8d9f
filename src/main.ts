import { startLocale } from "./core/locale/LocaleProvider";
import { stripLocalePrefix } from "./core/locale/locale";
import { phonePlatform } from "./core/phone/platform";
import { toleratePageTranslation } from "./core/translation/toleratePageTranslation";
import { loadFirstScreen } from "./siteScreens";

if (phonePlatform) document.documentElement.dataset.nativePlatform = phonePlatform;
document.documentElement.classList.toggle("native-ios", phonePlatform === "ios");

// Safari before 17.4 lacks it.
Element.prototype.checkVisibility ??= function () {
  return this.getClientRects().length > 0 && getComputedStyle(this).visibility === "visible";
};

// Otherwise zod tries to compile code, which the server's Content-Security-Policy forbids.
Object.assign(globalThis, { __zod_globalConfig: { jitless: true } });

toleratePageTranslation();
startLocale();
// `Client` is not imported above, so that it loads in parallel with the first screen.
Promise.all([
  import("./Client"),
  // If the first screen can't be fetched, rendering shows the error.
  loadFirstScreen(stripLocalePrefix(location.pathname)).catch(() => {}),
  documentParsed(),
]).then(
  ([{ renderClient }]) => renderClient(),
  // `public/first.js` then reloads the page.
  () => dispatchEvent(new Event("vs:client-lost")),
);

function documentParsed(): Promise<unknown> {
  return new Promise((resolve) => {
    if (document.readyState !== "loading") resolve(undefined);
    else document.addEventListener("DOMContentLoaded", resolve, { once: true });
  });
}
