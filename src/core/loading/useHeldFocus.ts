import { useLayoutEffect, useRef } from "react";

/** Locked controls lose the keyboard, which would start again at the top of the page: it comes back. */
export function useHeldFocus(busy: boolean): void {
  const focused = useRef<Element>(null);
  // Read before React locks the controls: some browsers take the keyboard from them at that moment.
  if (busy) focused.current ??= document.activeElement;

  useLayoutEffect(() => {
    if (busy) return;
    const lost = document.activeElement === document.body;
    if (lost && focused.current instanceof HTMLElement)
      focused.current.focus({ preventScroll: true });
    focused.current = null;
  }, [busy]);
}
