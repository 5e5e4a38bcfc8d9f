import { type RefObject, useEffect, useRef } from "react";
import { moveInWeek } from "./moveInWeek";

const SHORTEST = 48;

/**
 * Moves through the week by arrow keys and by a finger that goes sideways, which tells 1 for the
 * next day and −1 for the one before.
 */
export function useWeekGestures(
  week: RefObject<HTMLElement | null>,
  onSwipe: (days: 1 | -1) => void,
): void {
  const swipe = useRef(onSwipe);
  swipe.current = onSwipe;

  useEffect(() => {
    const element = week.current;
    if (!element) return;
    // Two numbers, since Safari may use the same `Touch` again for the end.
    let start: { x: number; y: number } | undefined;
    const keys = (event: KeyboardEvent) => moveInWeek(element, event);
    const touched = ({ touches: [first, second] }: TouchEvent) => {
      // Two fingers make the page larger.
      start = first && !second ? { x: first.clientX, y: first.clientY } : undefined;
    };
    const released = ({ changedTouches }: TouchEvent) => {
      const end = changedTouches[0];
      if (!start || !end) return;
      const across = end.clientX - start.x;
      const down = end.clientY - start.y;
      start = undefined;
      // A week that shows whole has no next day.
      if ([...element.children].every((day) => day.checkVisibility())) return;
      const isSwipe = Math.abs(across) > SHORTEST && Math.abs(across) > 2 * Math.abs(down);
      if (isSwipe) swipe.current(across < 0 ? 1 : -1);
    };
    element.addEventListener("keydown", keys);
    element.addEventListener("touchstart", touched, { passive: true });
    element.addEventListener("touchend", released);
    return () => {
      element.removeEventListener("keydown", keys);
      element.removeEventListener("touchstart", touched);
      element.removeEventListener("touchend", released);
    };
  }, [week]);
}
