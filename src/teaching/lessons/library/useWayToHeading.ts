import { type RefObject, useLayoutEffect, useState } from "react";

/** `sight`: only where the heading is out of it, as on a phone. `keyboard`: takes that along, too. */
type Way = "sight" | "keyboard";

/** Answers the operation that leads to a heading at once, and again when what it heads has come. */
export function useWayToHeading(heading: RefObject<HTMLElement | null>, busy: boolean) {
  const [way, setWay] = useState<{ kind: Way }>();

  useLayoutEffect(() => {
    const element = heading.current;
    if (!way || !element) return;
    const isInSight = isNearTop(element);
    if (way.kind === "keyboard" || !isInSight) element.focus({ preventScroll: true });
    // What stands above the heading belongs to it, too.
    if (!isInSight) (element.closest("section") ?? element).scrollIntoView();
    if (!busy) setWay(undefined);
  }, [heading, way, busy]);

  return (kind: Way) => setWay({ kind });
}

/** What follows the heading must be seen with it. */
function isNearTop(element: HTMLElement): boolean {
  const { top } = element.getBoundingClientRect();
  return top >= 64 && top < innerHeight / 2;
}
