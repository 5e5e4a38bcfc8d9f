import { useEffect, useState } from "react";

const MINUTE = 60_000;

/**
 * The current time in milliseconds. The component renders again at the start of every minute, or of
 * every `step`.
 */
export function useNow(step = MINUTE): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setTimeout(() => setNow(Date.now()), step - (now % step));
    return () => clearTimeout(timer);
  }, [now, step]);
  return now;
}
