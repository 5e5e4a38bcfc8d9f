import { useLayoutEffect, useRef } from "react";

/** A disabled control loses focus. This returns it when the control is enabled again. */
export function useHeldFocus(busy: boolean): void {
  const focused = useRef<Element>(null);
  // Read focus before React disables the controls: some browsers remove it at that moment.
  if (busy) focused.current ??= document.activeElement;

  useLayoutEffect(() => {
    if (busy) return;
    const lost = document.activeElement === document.body;
    if (lost && focused.current instanceof HTMLElement)
      focused.current.focus({ preventScroll: true });
    focused.current = null;
  }, [busy]);
}
