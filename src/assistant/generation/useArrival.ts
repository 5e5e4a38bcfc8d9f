import { useEffect, useRef } from "react";
import { scrollMotion } from "../../core/kit/scrollMotion";

/**
 * Brings what has arrived into view: on a phone it stands far below the button that asked for it.
 * `arrived` changes with each arrival, and is empty before the first.
 */
export function useArrival(arrived: number | string | undefined) {
  const place = useRef<HTMLElement>(null);
  useEffect(() => {
    if (!arrived || !place.current) return;
    place.current.focus({ preventScroll: true });
    const { top } = place.current.getBoundingClientRect();
    if (top >= 0 && top < innerHeight / 2) return;
    place.current.scrollIntoView({ behavior: scrollMotion(), block: "start" });
  }, [arrived]);
  return place;
}
