import { useEffect, useState } from "react";

/** Returns a new value only after it has not changed for a while, for example after typing. */
export function useDebounced<T>(value: T, pause = 250): T {
  const [debounced, setDebounced] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setDebounced(value), pause);
    return () => clearTimeout(timer);
  }, [value, pause]);
  return debounced;
}
