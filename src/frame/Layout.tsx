import { Suspense, useRef } from "react";
import { Link, useLocation } from "react-router";
import { LoadingState } from "../core/kit/LoadingState";
import { useFocusOnNewScreen } from "../core/kit/useFocusOnNewScreen";
import { useAfterFirstPaintOnPhone } from "../core/loading/useAfterFirstPaint";
import { useSchool } from "../core/school/SchoolContext";
import { usePageTitle } from "../core/translation/usePageTitle";
import { AppScreens } from "./AppScreens";
import { BottomBar } from "./BottomBar";
import { deferredParts } from "./deferredParts";
import { Sidebar } from "./Sidebar";
import { screenTitle } from "./screenTitle";
import { TestBanner } from "./TestBanner";
import { TopBar } from "./TopBar";
import { useDrawer } from "./useDrawer";
import { useScrollRestoration } from "./useScrollRestoration";
import "./Layout.css";

/** The frame around every screen: menu, top bar, footer and, on a phone, the bottom bar. */
export function Layout({ signOut }: { signOut: () => Promise<void> }) {
  const { b } = useSchool();
  const { pathname, state } = useLocation();
  const workspace = useRef<HTMLElement>(null);
  const drawer = useDrawer();
  const title = screenTitle(pathname);
  // On a phone the menu is closed at first and slow to render, so it renders after the first paint.
  const isMenuDue = useAfterFirstPaintOnPhone();
  usePageTitle(title === "VovazEzozer" ? title : `${title} · VovazEzozer`);
  useFocusOnNewScreen(workspace);
  useScrollRestoration();

  return (
    <div className={b.user.role === "STUDENT" ? "app-layout student-theme" : "app-layout"}>
      <button
        type="button"
        className="skip-link"
        inert={drawer.isOpen}
        onClick={() => workspace.current?.focus()}
      >
        Przejdź do treści
      </button>
      {(isMenuDue || drawer.isOpen) && (
        <Sidebar ref={drawer.sidebar} isOpen={drawer.isOpen} signOut={signOut} />
      )}
      {drawer.isOpen && (
        <button type="button" className="scrim" aria-label="Zamknij menu" onClick={drawer.close} />
      )}
      <div className="app-main" inert={drawer.isOpen}>
        <TopBar title={title} onMenu={drawer.open} />
        <TestBanner />
        <main ref={workspace} className="workspace" tabIndex={-1} aria-labelledby="screen-title">
          <Suspense fallback={<LoadingState />}>
            <AppScreens />
          </Suspense>
        </main>
        <deferredParts.Assistant />
        <footer className="app-footer">
          <span translate="no">Corvanta VovazEzozer</span>
          <deferredParts.LiveUpdates />
          {b.user.role === "STUDENT" && state?.justSignedIn && (
            <deferredParts.RunningExamRedirect />
          )}
          <Link to="/app/pomoc">Pomoc</Link>
          <span translate="no">{b.version}</span>
        </footer>
        <BottomBar onMenu={drawer.open} />
      </div>
    </div>
  );
}
