import { type RefObject, useEffect, useEffectEvent } from "react";
import { moveFocusInWeek } from "./moveFocusInWeek";

const MIN_SWIPE_DISTANCE = 48;

/**
 * Moves focus through the week with the arrow keys, and calls `onSwipe` for horizontal swipes: 1
 * for the next day, −1 for the previous one.
 */
export function useWeekGestures(
  week: RefObject<HTMLElement | null>,
  onSwipe: (days: 1 | -1) => void,
): void {
  const swipe = useEffectEvent(onSwipe);

  useEffect(() => {
    const element = week.current;
    if (!element) return;
    // Copies the position, since Safari may reuse the same `Touch` object at the end.
    let start: { x: number; y: number } | undefined;
    const onKeyDown = (event: KeyboardEvent) => moveFocusInWeek(element, event);
    const onTouchStart = ({ touches: [first, second] }: TouchEvent) => {
      // Two fingers zoom the page.
      start = first && !second ? { x: first.clientX, y: first.clientY } : undefined;
    };
    const onTouchEnd = ({ changedTouches }: TouchEvent) => {
      const end = changedTouches[0];
      if (!start || !end) return;
      const across = end.clientX - start.x;
      const down = end.clientY - start.y;
      start = undefined;
      // If the whole week is visible, there is no other day to show.
      if ([...element.children].every((day) => day.checkVisibility())) return;
      const isSwipe =
        Math.abs(across) > MIN_SWIPE_DISTANCE && Math.abs(across) > 2 * Math.abs(down);
      if (isSwipe) swipe(across < 0 ? 1 : -1);
    };
    element.addEventListener("keydown", onKeyDown);
    element.addEventListener("touchstart", onTouchStart, { passive: true });
    element.addEventListener("touchend", onTouchEnd);
    return () => {
      element.removeEventListener("keydown", onKeyDown);
      element.removeEventListener("touchstart", onTouchStart);
      element.removeEventListener("touchend", onTouchEnd);
    };
  }, [week]);
}
