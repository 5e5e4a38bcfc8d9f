import { useSyncExternalStore } from "react";
import { localToday, warsawToday } from "./dates";

const MINUTE = 60_000;

/** The device's date; it changes at midnight while the page is open. */
export const useToday = (): string => useSyncExternalStore(followDay, () => localToday());

/** The date in Warsaw; it changes at midnight, too. */
export const useSchoolDay = (): string => useSyncExternalStore(followDay, () => warsawToday());

function followDay(tell: () => void): () => void {
  const timer = setInterval(tell, MINUTE);
  // Timers stop while a device sleeps.
  document.addEventListener("visibilitychange", tell);
  return () => {
    clearInterval(timer);
    document.removeEventListener("visibilitychange", tell);
  };
}
