import { useLayoutEffect, useRef } from "react";
import { useLocation } from "react-router";
import { whilePageGrows } from "../core/kit/whilePageGrows";

/** How long the parts of a loaded screen may still render, in milliseconds. */
const SETTLING_TIME = 2000;

/**
 * Scrolls a new screen to its top, and a screen reached with Back to where the user left it. The
 * browser does that only for pages that are complete at once.
 */
export function useScrollRestoration(): void {
  const { pathname, key } = useLocation();
  const shown = useRef(pathname);
  const positions = useRef(new Map<string, number>());

  useLayoutEffect(() => {
    const isSameScreen = shown.current === pathname;
    shown.current = pathname;
    const position = positions.current.get(key) ?? (isSameScreen ? scrollY : 0);
    positions.current.set(key, position);

    const loadingStates = document.getElementsByClassName("loading");
    const remember = () => {
      positions.current.set(key, scrollY);
      // When a page grows, browsers keep in place what is visible. While a list loads, that can be
      // what follows it, so the window would jump to the list's end.
      const isLoading =
        loadingStates.length > 0 &&
        document.elementFromPoint(innerWidth / 2, innerHeight / 2)?.closest(".loading");
      document.documentElement.style.overflowAnchor = isLoading ? "none" : "";
    };
    window.addEventListener("scroll", remember, { passive: true });
    const stopScrolling = isSameScreen ? undefined : scrollWhenPossible(position);
    return () => {
      window.removeEventListener("scroll", remember);
      stopScrolling?.();
    };
  }, [pathname, key]);
}

/** Scrolls to the position as soon as the screen is long enough, unless the user scrolls first. */
function scrollWhenPossible(position: number): () => void {
  scrollTo(0, position);
  // The screen itself may now scroll to a linked entry.
  if (position === 0) return () => {};
  const stop = whilePageGrows(() => {
    scrollTo(0, position);
    // What renders above can still move the place. Later the page grows by new entries, while the
    // user reads.
    const isReached = Math.ceil(scrollY) >= position && !document.querySelector(".loading");
    if (isReached) setTimeout(stop, SETTLING_TIME);
  });
  return stop;
}
