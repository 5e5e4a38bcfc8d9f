import { createRoot } from "react-dom/client";
import { followPhoneKeyboard } from "./core/kit/followPhoneKeyboard";
import { ignoreAnimationIteration } from "./core/kit/ignoreAnimationIteration";
import { RootErrorBoundary, reportRenderFailure } from "./core/kit/RootErrorBoundary";
import { mountOverPrerenderedPage } from "./core/loading/mountOverPrerenderedPage";
import { LocaleProvider, useLocale } from "./core/locale/LocaleProvider";
import { LocaleRouter } from "./core/locale/LocaleRouter";
import { AppRoutes } from "./routes";

export function renderClient(): void {
  const root = document.getElementById("root");
  if (!root) return;
  followPhoneKeyboard();
  const client = createRoot(ignoreAnimationIteration(root), {
    onCaughtError: reportRenderFailure,
  });
  const render = () =>
    client.render(
      <LocaleProvider>
        <Client />
      </LocaleProvider>,
    );
  if (root.hasChildNodes()) mountOverPrerenderedPage(root, render);
  else render();
}

function Client() {
  // Components format dates and numbers in the current language, so all of them must render again
  // when it changes.
  useLocale();
  return (
    <RootErrorBoundary>
      <LocaleRouter>
        <AppRoutes />
      </LocaleRouter>
    </RootErrorBoundary>
  );
}
