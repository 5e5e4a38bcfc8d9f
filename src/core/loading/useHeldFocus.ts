import { useLayoutEffect, useRef } from "react";

/** Locked controls lose the keyboard, which would start again at the top of the page: it comes back. */
export function useHeldFocus(busy: boolean): void {
  const focused = useRef<Element>(null);

  useLayoutEffect(() => {
    const lost = !busy && document.activeElement === document.body;
    if (lost && focused.current instanceof HTMLElement)
      focused.current.focus({ preventScroll: true });
    focused.current = busy ? document.activeElement : null;
  }, [busy]);
}
