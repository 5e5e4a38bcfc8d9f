import { startLocale } from "./core/locale/LocaleProvider";
import { stripLocalePrefix } from "./core/locale/locale";
import { phonePlatform } from "./core/phone/platform";
import { loadFirstScreen } from "./siteScreens";

if (phonePlatform) document.documentElement.dataset.nativePlatform = phonePlatform;
document.documentElement.classList.toggle("native-ios", phonePlatform === "ios");

// Safari has it from 17.4 on.
Element.prototype.checkVisibility ??= function () {
  return this.getClientRects().length > 0 && getComputedStyle(this).visibility === "visible";
};

startLocale();
// This file is small and waits for nothing, so that the screen of the address travels beside the
// framework, and both beside the page.
Promise.all([
  import("./Client"),
  // A first screen that cannot be fetched shows its failure when it is drawn.
  loadFirstScreen(stripLocalePrefix(location.pathname)).catch(() => {}),
  pageRead(),
]).then(
  ([{ drawClient }]) => drawClient(),
  // The page's own script tries again.
  () => dispatchEvent(new Event("vs:client-lost")),
);

function pageRead(): Promise<unknown> {
  return new Promise((resolve) => {
    if (document.readyState !== "loading") resolve(undefined);
    else document.addEventListener("DOMContentLoaded", resolve, { once: true });
  });
}
