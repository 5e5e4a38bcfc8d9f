import { type ReactNode, Suspense } from "react";
import { Link, matchPath, Navigate, Route, Routes, useLocation } from "react-router";
import { phoneStarts, siteAddresses } from "./core/addresses";
import { BrandLogo } from "./core/kit/BrandLogo";
import { LoadingState } from "./core/kit/LoadingState";
import { LanguageToolbar } from "./core/locale/LanguageToolbar";
import { NativeAppBridge } from "./core/phone/NativeAppBridge";
import { usePageTitle } from "./core/translation/usePageTitle";
import { Application, siteScreens } from "./siteScreens";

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
