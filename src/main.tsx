import { createRoot } from "react-dom/client";
import { followKeyboard } from "./core/kit/keyboardRoom";
import { RootErrorBoundary, reportRenderFailure } from "./core/kit/RootErrorBoundary";
import { LocaleProvider, startLocale, useLocale } from "./core/locale/LocaleProvider";
import { LocaleRouter } from "./core/locale/LocaleRouter";
import { stripLocalePrefix } from "./core/locale/locale";
import { phonePlatform } from "./core/phone/platform";
import { showLanguage } from "./core/translation/showLanguage";
import { AppRoutes, loadFirstScreen } from "./routes";

if (phonePlatform) document.documentElement.dataset.nativePlatform = phonePlatform;
document.documentElement.classList.toggle("native-ios", phonePlatform === "ios");
followKeyboard();

const locale = startLocale();
await Promise.all([
  // A first screen that cannot be fetched shows its failure when it is drawn.
  loadFirstScreen(stripLocalePrefix(location.pathname)).catch(() => {}),
  showLanguage(locale),
]);

const root = document.getElementById("root");
if (root) {
  createRoot(root, { onCaughtError: reportRenderFailure }).render(
    <LocaleProvider>
      <Client />
    </LocaleProvider>,
  );
}

function Client() {
  // Screens write dates and numbers themselves, so a new language has to draw all of them again.
  useLocale();
  return (
    <RootErrorBoundary>
      <LocaleRouter>
        <AppRoutes />
      </LocaleRouter>
    </RootErrorBoundary>
  );
}
