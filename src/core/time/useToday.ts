import { useSyncExternalStore } from "react";
import { localToday, warsawToday } from "./dates";

const MINUTE = 60_000;

/** The day on the device's own calendar, which a page left open overnight moves on with. */
export const useToday = (): string => useSyncExternalStore(followDay, () => localToday());

/** The school's calendar day, in the same way. */
export const useSchoolDay = (): string => useSyncExternalStore(followDay, () => warsawToday());

function followDay(tell: () => void): () => void {
  const timer = setInterval(tell, MINUTE);
  // Timers stand still while a device sleeps.
  document.addEventListener("visibilitychange", tell);
  return () => {
    clearInterval(timer);
    document.removeEventListener("visibilitychange", tell);
  };
}
