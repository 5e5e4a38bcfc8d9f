import { useEffect, useState } from "react";

/**
 * False during the first paint, true afterwards. Render expensive parts only then, so that the user
 * can type sooner.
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

/** Like `useAfterFirstPaint` on a phone. In a wide window it is always true. */
export function useAfterFirstPaintOnPhone(): boolean {
  const isDue = useAfterFirstPaint();
  return isDue || !matchMedia("(width <= 760px)").matches;
}
