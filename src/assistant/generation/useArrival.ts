import { useEffect, useEffectEvent, useRef } from "react";
import { isWriting } from "../../core/kit/isWriting";
import { scrollMotion } from "../../core/kit/scrollMotion";

/**
 * Scrolls to a new result, which on a phone is far below the button that asked for it. Moves the
 * focus there, unless the user is typing in a field. `arrived` changes with each result and is
 * empty before the first one.
 */
export function useArrival(arrived: number | string | undefined) {
  const place = useRef<HTMLElement>(null);
  // Read this before the form is unlocked, which returns the focus to the submitted field.
  const isInUse = isWriting();
  const show = useEffectEvent(() => {
    if (!place.current) return;
    if (!isInUse) place.current.focus({ preventScroll: true });
    const { top } = place.current.getBoundingClientRect();
    if (top >= 0 && top < innerHeight / 2) return;
    place.current.scrollIntoView({ behavior: scrollMotion(), block: "start" });
  });
  useEffect(() => {
    if (arrived) show();
  }, [arrived]);
  return place;
}
