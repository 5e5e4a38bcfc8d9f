import { useEffect, useState } from "react";

const MINUTE = 60_000;

/** The present moment in milliseconds; the screen is drawn again as each minute begins. */
export function useNow(): number {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setTimeout(() => setNow(Date.now()), MINUTE - (now % MINUTE));
    return () => clearTimeout(timer);
  }, [now]);
  return now;
}
