import { useCallback, useState } from "react";

/** Whether something stands open over a place of the application. Leaving the place closes it. */
export function useOpenAt(place: string): [isOpen: boolean, setOpen: (open: boolean) => void] {
  const [openAt, setOpenAt] = useState<string>();
  const isOpen = openAt === place;
  // Forgotten, not only closed: going back in history must not open it again.
  if (openAt !== undefined && !isOpen) setOpenAt(undefined);
  const setOpen = useCallback((open: boolean) => setOpenAt(open ? place : undefined), [place]);
  return [isOpen, setOpen];
}
