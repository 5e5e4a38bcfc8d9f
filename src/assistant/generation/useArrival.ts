import { useEffect, useEffectEvent, useRef } from "react";
import { isWriting } from "../../core/kit/isWriting";
import { scrollMotion } from "../../core/kit/scrollMotion";

/**
 * Brings what has arrived into view: on a phone it stands far below the button that asked for it. It
 * takes the focus from everything but a field where the user may be writing by now.
 * `arrived` changes with each arrival, and is empty before the first.
 */
export function useArrival(arrived: number | string | undefined) {
  const place = useRef<HTMLElement>(null);
  // Read before the form unlocks, which gives the focus back to the field that it was sent from.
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
