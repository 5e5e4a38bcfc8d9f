import { useSyncExternalStore } from "react";

const mediaQuery = () => matchMedia("(prefers-reduced-motion: reduce)");

function subscribe(onChange: () => void): () => void {
  const media = mediaQuery();
  media.addEventListener("change", onChange);
  return () => media.removeEventListener("change", onChange);
}

/** Whether the user's system asks for reduced motion. Updates when that setting changes. */
export const usePrefersReducedMotion = (): boolean =>
  useSyncExternalStore(subscribe, () => mediaQuery().matches);
