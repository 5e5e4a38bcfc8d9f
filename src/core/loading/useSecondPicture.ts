import { useEffect, useState } from "react";

/**
 * False while a component draws its first picture, true from the second on. Drawings that cost much
 * can wait for it, so that they hold up nobody who came to type.
 */
export function useSecondPicture(): boolean {
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    let task: ReturnType<typeof setTimeout>;
    const frame = requestAnimationFrame(() => {
      // A frame is painted after its callbacks, and before the next task.
      task = setTimeout(() => setDue(true));
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(task);
    };
  }, []);
  return isDue;
}

/** The same on a phone, for what stands below its first screenful; elsewhere true at once. */
export function useBelowPhone(): boolean {
  const isDue = useSecondPicture();
  return isDue || !matchMedia("(width <= 760px)").matches;
}
