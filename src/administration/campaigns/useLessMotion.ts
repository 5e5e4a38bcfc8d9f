import { useSyncExternalStore } from "react";

const query = () => matchMedia("(prefers-reduced-motion: reduce)");

function follow(tell: () => void): () => void {
  const wish = query();
  wish.addEventListener("change", tell);
  return () => wish.removeEventListener("change", tell);
}

/** Whether the user's system asks for reduced motion. Updates when that setting changes. */
export const useLessMotion = (): boolean => useSyncExternalStore(follow, () => query().matches);
