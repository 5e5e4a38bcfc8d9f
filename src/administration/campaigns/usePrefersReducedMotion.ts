import { useSyncExternalStore } from "react";
import { reducedMotion } from "../../core/kit/reducedMotion";

function subscribe(onChange: () => void): () => void {
  const media = reducedMotion();
  media.addEventListener("change", onChange);
  return () => media.removeEventListener("change", onChange);
}

/** Whether the user's system asks for reduced motion. Updates when that setting changes. */
export const usePrefersReducedMotion = (): boolean =>
  useSyncExternalStore(subscribe, () => reducedMotion().matches);
