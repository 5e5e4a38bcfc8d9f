import { useEffect, useState } from "react";

/**
 * False during the first paint, true afterwards. Expensive drawings can wait for it, so that typing
 * is possible sooner.
 */
export function useAfterFirstPaint(): boolean {
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    let task: ReturnType<typeof setTimeout>;
    const frame = requestAnimationFrame(() => {
      // A frame is painted after its callbacks and before the next task.
      task = setTimeout(() => setDue(true));
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(task);
    };
  }, []);
  return isDue;
}

/**
 * The same, but only on a phone: for content below its first screen. Elsewhere it is true at once.
 */
export function useBelowPhoneScreen(): boolean {
  const isDue = useAfterFirstPaint();
  return isDue || !matchMedia("(width <= 760px)").matches;
}
