import { useCallback, useState } from "react";

/**
 * Whether something is open on top of a place in the application. It closes when the user leaves
 * the place.
 */
export function useOpenAt(place: string): [isOpen: boolean, setOpen: (open: boolean) => void] {
  const [openAt, setOpenAt] = useState<string>();
  const isOpen = openAt === place;
  // Reset the state, too: Back must not open it again.
  if (openAt !== undefined && !isOpen) setOpenAt(undefined);
  const setOpen = useCallback((open: boolean) => setOpenAt(open ? place : undefined), [place]);
  return [isOpen, setOpen];
}
