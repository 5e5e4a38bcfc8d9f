import { type RefObject, useLayoutEffect, useState } from "react";

/**
 * `sight`: scrolls to the heading only if it is out of view, as on a phone. `keyboard`: also moves
 * focus to it.
 */
type Way = "sight" | "keyboard";

/**
 * Returns a function that scrolls to a heading at once, and again when the content below it has
 * loaded.
 */
export function useWayToHeading(heading: RefObject<HTMLElement | null>, busy: boolean) {
  const [way, setWay] = useState<{ kind: Way }>();

  useLayoutEffect(() => {
    const element = heading.current;
    if (!way || !element) return;
    const isInSight = isNearTop(element);
    if (way.kind === "keyboard" || !isInSight) element.focus({ preventScroll: true });
    // Also show what is above the heading in its section.
    if (!isInSight) (element.closest("section") ?? element).scrollIntoView();
    if (!busy) setWay(undefined);
  }, [heading, way, busy]);

  return (kind: Way) => setWay({ kind });
}

/** The content below the heading must be visible, too. */
function isNearTop(element: HTMLElement): boolean {
  const { top } = element.getBoundingClientRect();
  return top >= 64 && top < innerHeight / 2;
}
