import { type RefObject, useLayoutEffect, useState } from "react";

/** Whether to focus the heading in any case, or only if the page has to scroll to it. */
type Focus = "always" | "ifScrolled";

/**
 * Returns a function that scrolls to a heading if it is out of view: at once, and again when the
 * content below it has loaded.
 */
export function useScrollToHeading(heading: RefObject<HTMLElement | null>, busy: boolean) {
  const [request, setRequest] = useState<{ focus: Focus }>();

  useLayoutEffect(() => {
    const element = heading.current;
    if (!request || !element) return;
    const isVisible = isNearTop(element);
    if (request.focus === "always" || !isVisible) element.focus({ preventScroll: true });
    // Also show what is above the heading in its section.
    if (!isVisible) (element.closest("section") ?? element).scrollIntoView();
    if (!busy) setRequest(undefined);
  }, [heading, request, busy]);

  return (focus: Focus) => setRequest({ focus });
}

/** The content below the heading must be visible, too. */
function isNearTop(element: HTMLElement): boolean {
  const { top } = element.getBoundingClientRect();
  return top >= 64 && top < innerHeight / 2;
}
