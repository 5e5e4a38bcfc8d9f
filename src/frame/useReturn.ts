import { useEffect } from "react";
import { signInChanged } from "../core/api/signInGuard";
import { veilPage } from "./Veil";

/**
 * Calls `onReturn` when the page becomes visible and someone else may be using it: the sign-in has
 * changed in another tab, or (`kept`) the browser has restored the page from its cache, which it
 * does even after signing out.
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
