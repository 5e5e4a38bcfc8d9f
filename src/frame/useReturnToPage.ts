import { useEffect } from "react";
import { signInChanged } from "../core/api/signInGuard";
import { coverPage } from "./PageCover";

/**
 * Calls `onReturn` when the page becomes visible and may have another user now: someone has signed
 * in in another tab, or the browser has restored the page from its cache, which it does even after
 * signing out.
 */
export function useReturnToPage(onReturn: (isFromCache: boolean) => void): void {
  useEffect(() => {
    // Otherwise a page from the cache would first show the previous user's data.
    const hide = ({ persisted }: PageTransitionEvent) => persisted && coverPage();
    const show = ({ persisted }: PageTransitionEvent) => persisted && onReturn(true);
    const check = () => {
      if (document.visibilityState === "visible" && signInChanged()) onReturn(false);
    };
    window.addEventListener("pagehide", hide);
    window.addEventListener("pageshow", show);
    document.addEventListener("visibilitychange", check);
    return () => {
      window.removeEventListener("pagehide", hide);
      window.removeEventListener("pageshow", show);
      document.removeEventListener("visibilitychange", check);
    };
  }, [onReturn]);
}
