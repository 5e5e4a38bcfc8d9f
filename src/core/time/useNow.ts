import { useEffect, useState } from "react";

const MINUTE = 60_000;

/**
 * The present moment in milliseconds; the screen is drawn again as each minute, or each other step
 * of the clock, begins.
 */
export function useNow(step = MINUTE): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setTimeout(() => setNow(Date.now()), step - (now % step));
    return () => clearTimeout(timer);
  }, [now, step]);
  return now;
}
