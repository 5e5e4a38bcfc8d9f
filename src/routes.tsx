import { type ReactNode, Suspense, useEffect } from "react";
import { Navigate, Route, Routes, useLocation } from "react-router";
import { isAppPath, isPublicPage, phoneStartPaths, siteAddresses } from "./core/addresses";
import { LoadingState } from "./core/kit/LoadingState";
import { LanguageToolbar } from "./core/locale/LanguageToolbar";
import { NativeAppBridge } from "./core/phone/NativeAppBridge";
import { usePageMeta } from "./core/translation/usePageMeta";
import { useUiText } from "./core/translation/useUiText";
import { AuthPagesFooter } from "./site/AuthPagesFooter";
import { LazyApplication, LazySiteNotFoundPage, siteScreens } from "./siteScreens";

/** Shows the page for the current address. */
export function AppRoutes(): ReactNode {
  const { pathname, hash } = useLocation();

  // Screens under `/app` restore their own scroll position.
  useEffect(() => {
    if (!hash && !isAppPath(pathname)) window.scrollTo({ top: 0, left: 0, behavior: "instant" });
  }, [pathname, hash]);

  return (
    <>
      <NativeAppBridge />
      {!isAppPath(pathname) && !isPublicPage(pathname) && <SiteMeta path={pathname} />}
      <LanguageToolbar />
      <Suspense fallback={<LoadingState />}>
        <Routes>
          {phoneStartPaths.map((path) => (
            <Route key={path} path={path} element={<Navigate to="/start" replace />} />
          ))}
          {siteAddresses.map((path) => {
            const Screen = siteScreens[path];
            return <Route key={path} path={path} element={<Screen />} />;
          })}
          <Route path="/app/*" element={<LazyApplication />} />
          <Route path="*" element={<LazySiteNotFoundPage />} />
        </Routes>
        <AuthPagesFooter />
      </Suspense>
    </>
  );
}

/** The title and description of pages that don't set their own. */
function SiteMeta({ path }: { path: string }) {
  const uiText = useUiText();
  usePageMeta(
    path,
    uiText("VovazEzozer — szkoła pełna możliwości | Corvanta"),
    uiText(
      "Dziennik, komunikacja i wsparcie nauki w jednym środowisku dla uczniów, rodziców i pracowników szkoły.",
    ),
  );
  return null;
}
