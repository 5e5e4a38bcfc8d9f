import { useEffect } from "react";
import { scrollToFragment } from "./scrollToFragment";

/**
 * Handles clicks on links to the current address, which cause no change that a page could notice.
 */
export function useSameAddressLinks(closeMenu: () => void): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: `closeMenu` does the same after each render.
  useEffect(() => {
    const handleClick = (event: MouseEvent) => {
      const { target } = event;
      const link = target instanceof Element && target.closest("a");
      if (!link || link.target || addressOf(link) !== addressOf(location)) return;
      // Such a click opens the link elsewhere.
      if (event.ctrlKey || event.metaKey || event.shiftKey) return;
      // Firefox would replace the history entry with one that has no state.
      if (link.hash && link.href === location.href) event.preventDefault();
      closeMenu();
      if (link.hash) scrollToFragment(link.hash);
      else window.scrollTo({ top: 0, left: 0, behavior: "instant" });
    };
    // In the capture phase, before the router changes the address.
    document.addEventListener("click", handleClick, true);
    return () => document.removeEventListener("click", handleClick, true);
  }, []);
}

const addressOf = ({ origin, pathname, hash }: Location | HTMLAnchorElement) =>
  origin + pathname + hash;
