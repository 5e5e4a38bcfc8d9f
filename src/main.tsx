import { createRoot } from "react-dom/client";
import { RootErrorBoundary, reportRenderFailure } from "./core/kit/RootErrorBoundary";
import { LocaleProvider } from "./core/locale/LocaleProvider";
import { LocaleRouter } from "./core/locale/LocaleRouter";
import { stripLocalePrefix } from "./core/locale/locale";
import { phonePlatform } from "./core/phone/platform";
import { AppRoutes, loadFirstScreen } from "./routes";
import "./core/styles/app.css";

const page = document.documentElement;
if (phonePlatform) page.dataset.nativePlatform = phonePlatform;
page.dataset.theme = storedTheme();

// A first screen that cannot be fetched shows its failure when it is drawn.
await loadFirstScreen(stripLocalePrefix(location.pathname)).catch(() => {});

const root = document.getElementById("root");
if (root) {
  createRoot(root, { onCaughtError: reportRenderFailure }).render(
    <LocaleProvider>
      <RootErrorBoundary>
        <LocaleRouter>
          <AppRoutes />
        </LocaleRouter>
      </RootErrorBoundary>
    </LocaleProvider>,
  );
}

function storedTheme(): "dark" | "light" {
  try {
    return localStorage.getItem("vs-theme") === "dark" ? "dark" : "light";
  } catch {
    return "light";
  }
}
