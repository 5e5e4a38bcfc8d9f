import { useEffect } from "react";
import { signInChanged } from "../core/api/signInGuard";
import { veilPage } from "./Veil";

/**
 * Calls `onReturn` when the page comes back into sight and someone else may be looking at it: in a
 * tab whose sign-in has changed meanwhile, or `kept` by the browser, which brings a page that was
 * left back as it was, even after signing out.
 */
export function useReturn(onReturn: (kept: boolean) => void): void {
  useEffect(() => {
    const hide = ({ persisted }: PageTransitionEvent) => persisted && veilPage();
    const show = ({ persisted }: PageTransitionEvent) => persisted && onReturn(true);
    const see = () => {
      if (document.visibilityState === "visible" && signInChanged()) onReturn(false);
    };
    window.addEventListener("pagehide", hide);
    window.addEventListener("pageshow", show);
    document.addEventListener("visibilitychange", see);
    return () => {
      window.removeEventListener("pagehide", hide);
      window.removeEventListener("pageshow", show);
      document.removeEventListener("visibilitychange", see);
    };
  }, [onReturn]);
}
