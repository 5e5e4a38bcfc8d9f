import { useSyncExternalStore } from "react";
import { localToday, warsawToday } from "./dates";

const MINUTE = 60_000;

/** The device's date. The component renders again when it changes at midnight. */
export const useToday = (): string => useSyncExternalStore(followDay, () => localToday());

/** The date in Warsaw. The component renders again when it changes at midnight there. */
export const useWarsawToday = (): string => useSyncExternalStore(followDay, () => warsawToday());

function followDay(notify: () => void): () => void {
  const timer = setInterval(notify, MINUTE);
  // Timers stop while a device sleeps.
  document.addEventListener("visibilitychange", notify);
  return () => {
    clearInterval(timer);
    document.removeEventListener("visibilitychange", notify);
  };
}
