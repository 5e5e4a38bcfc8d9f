import { useEffect, useState } from "react";

const MINUTE = 60_000;

/**
 * The current time in milliseconds. The component renders again at the start of every minute, or of
 * every `step`.
 */
export function useNow(step = MINUTE): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const update = () => setNow(Date.now());
    const timer = setTimeout(update, step - (now % step));
    // Timers stop while a device sleeps.
    document.addEventListener("visibilitychange", update);
    return () => {
      clearTimeout(timer);
      document.removeEventListener("visibilitychange", update);
    };
  }, [now, step]);
  return now;
}
