import { useEffect } from "react";

/** Repeats what failed, while there is something to repeat, once the device is connected again. */
export function useBackOnline(retry: (() => unknown) | undefined): void {
  useEffect(() => {
    if (!retry) return;
    const again = () => void retry();
    window.addEventListener("online", again);
    return () => window.removeEventListener("online", again);
  }, [retry]);
}
