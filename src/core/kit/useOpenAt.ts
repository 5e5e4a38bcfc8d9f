import { useCallback, useState } from "react";

/**
 * The state of something that opens above the screen, such as a menu. It closes when `place`
 * changes, for example the address.
 */
export function useOpenAt(place: string): [isOpen: boolean, setOpen: (open: boolean) => void] {
  const [openAt, setOpenAt] = useState<string>();
  const isOpen = openAt === place;
  // Reset the state, too: Back must not open it again.
  if (openAt !== undefined && !isOpen) setOpenAt(undefined);
  const setOpen = useCallback((open: boolean) => setOpenAt(open ? place : undefined), [place]);
  return [isOpen, setOpen];
}
