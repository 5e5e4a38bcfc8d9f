import { useEffect } from "react";

/** Calls `retry`, if given, whenever the device is online again. */
export function useBackOnline(retry: (() => unknown) | undefined): void {
  useEffect(() => {
    if (!retry) return;
    const again = () => void retry();
    window.addEventListener("online", again);
    return () => window.removeEventListener("online", again);
  }, [retry]);
}
