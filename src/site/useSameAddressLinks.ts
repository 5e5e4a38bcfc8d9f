import { useEffect } from "react";
import { scrollToFragment } from "./scrollToFragment";

/**
 * Handles clicks on links to the current address, which cause no change that a page could notice.
 */
export function useSameAddressLinks(closeMenu: () => void): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: `closeMenu` does the same after each render.
  useEffect(() => {
    const handleClick = ({ target }: MouseEvent) => {
      const link = target instanceof Element && target.closest("a");
      if (!link || link.target || addressOf(link) !== addressOf(location)) return;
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
