import { type ReactNode, Suspense } from "react";
import { Link, matchPath, Navigate, Route, Routes, useLocation } from "react-router";
import { phoneStarts, type SiteAddress, siteAddresses } from "./core/addresses";
import { BrandLogo } from "./core/kit/BrandLogo";
import { LoadingState } from "./core/kit/LoadingState";
import { type LazyScreen, lazyScreen } from "./core/loading/lazyScreen";
import { LanguageToolbar } from "./core/locale/LanguageToolbar";
import { NativeAppBridge } from "./core/phone/NativeAppBridge";
import { usePageTitle } from "./core/translation/usePageTitle";

const Application = lazyScreen(async () => (await import("./frame/Application")).Application);

const siteScreens: Record<SiteAddress, LazyScreen> = {
  "/start": lazyScreen(async () => (await import("./sign-in/StartPage")).StartPage),
  "/logowanie": lazyScreen(async () => (await import("./sign-in/LoginPage")).LoginPage),
  "/odzyskaj": lazyScreen(async () => (await import("./sign-in/RecoveryPage")).RecoveryPage),
};

/** Every address of the client. */
export function AppRoutes(): ReactNode {
  const { pathname } = useLocation();
  return (
    <>
      <NativeAppBridge />
      {!matchPath("/app/*", pathname) && <SiteTitle />}
      <LanguageToolbar />
      <Suspense fallback={<LoadingState />}>
        <Routes>
          {phoneStarts.map((path) => (
            <Route key={path} path={path} element={<Navigate to="/start" replace />} />
          ))}
          <Route path="/" element={<Navigate to="/logowanie" replace />} />
          {siteAddresses.map((path) => {
            const Screen = siteScreens[path];
            return <Route key={path} path={path} element={<Screen />} />;
          })}
          <Route path="/app/*" element={<Application />} />
          <Route path="*" element={<NotFound />} />
        </Routes>
      </Suspense>
    </>
  );
}

/** Names the window for screens that have no name of their own. */
function SiteTitle() {
  usePageTitle("VovazEzozer — szkoła pełna możliwości | Corvanta");
  return null;
}

function NotFound() {
  return (
    <main className="connection-state">
      <BrandLogo />
      <h1>Nie znaleziono strony</h1>
      <p>Sprawdź adres albo wróć do logowania.</p>
      <Link to="/logowanie" className="button primary">
        Wróć do logowania
      </Link>
    </main>
  );
}

/** Fetches the module of the first screen, so that the boot splash gives way to the screen itself. */
export async function loadFirstScreen(path: string): Promise<void> {
  if (matchPath("/app/*", path)) await Application.load();
  const address = phoneStarts.includes(path)
    ? "/start"
    : siteAddresses.find((candidate) => matchPath(candidate, path));
  if (address ?? path === "/") await siteScreens[address ?? "/logowanie"].load();
}
