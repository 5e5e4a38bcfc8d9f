import { useEffect } from "react";
import { signInChanged } from "../core/api/signInGuard";
import { isSignedIn } from "../core/api/tabUser";
import { coverPage } from "./PageCover";

/** Calls `onReturn` when the user returns to this tab after someone has signed in in another one. */
export function useReturnToPage(onReturn: () => void): void {
  useEffect(() => {
    const check = () => {
      if (document.visibilityState === "visible" && signInChanged()) onReturn();
    };
    // Otherwise a page from the browser's cache would be visible until it has reloaded.
    const hide = ({ persisted }: PageTransitionEvent) => persisted && coverPage();
    document.addEventListener("visibilitychange", check);
    window.addEventListener("pagehide", hide);
    // Stays for good: a public page that opens next still has the user's unsent input in memory, and
    // would store it for the next user.
    window.addEventListener("pageshow", reloadRestoredPage);
    return () => {
      document.removeEventListener("visibilitychange", check);
      window.removeEventListener("pagehide", hide);
    };
  }, [onReturn]);
}

/**
 * After Back, the browser may restore a page from its cache, even if someone else is signed in by
 * now.
 */
function reloadRestoredPage({ persisted }: PageTransitionEvent): void {
  // A visitor's page stays as it is, with the text in its forms. A user's page may have unsent input
  // in memory that is older than what they have typed or sent since.
  const isCovered = document.documentElement.dataset.covered !== undefined;
  if (!persisted || !(isCovered || isSignedIn() || signInChanged())) return;
  // If the user leaves again before the page has reloaded, it must reload the next time, too.
  coverPage();
  document.body?.remove();
  // All input was stored when the user left. This old page must not change it, for example because
  // the session has ended, nor ask about it.
  Storage.prototype.setItem = Storage.prototype.removeItem = () => {};
  window.addEventListener("beforeunload", (event) => event.stopImmediatePropagation(), true);
  // Timers continue, such as the one that saves an exam's answers. The new page sends the same input,
  // and after a save from here that would be a conflict.
  window.fetch = () => new Promise(() => {});
  // Another press of Back cancels the reload.
  window.addEventListener("popstate", () => location.reload());
  location.reload();
}
