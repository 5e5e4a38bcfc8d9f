import { useEffect, useState } from "react";

/**
 * False during the first paint, true afterwards. Render expensive parts only then, so that the user
 * can type sooner.
 */
export function useAfterFirstPaint(): boolean {
  const [isPainted, setPainted] = useState(false);
  useEffect(() => {
    let task: ReturnType<typeof setTimeout>;
    const frame = requestAnimationFrame(() => {
      // A frame is painted after its callbacks and before the next task.
      task = setTimeout(() => setPainted(true));
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(task);
    };
  }, []);
  return isPainted;
}

/** Like `useAfterFirstPaint` on a phone. In a wide window it is always true. */
export function useAfterFirstPaintOnPhone(): boolean {
  const isPainted = useAfterFirstPaint();
  return isPainted || !matchMedia("(width <= 47.5rem)").matches;
}
