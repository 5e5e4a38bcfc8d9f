import { useLayoutEffect, useRef } from "react";

/**
 * A disabled control loses focus. This returns it when the action ends; if the control stays disabled, as
 * the fields of a write whose outcome is unknown, the form's submit button gets it.
 */
export function useHeldFocus(busy: boolean): void {
  const focused = useRef<Element>(null);
  // Read focus before React disables the controls: some browsers remove it at that moment.
  if (busy) focused.current ??= document.activeElement;

  useLayoutEffect(() => {
    if (busy) return;
    const isLost = () => document.activeElement === document.body;
    const { current: control } = focused;
    focused.current = null;
    if (!(control instanceof HTMLElement) || !isLost()) return;
    control.focus({ preventScroll: true });
    if (!isLost()) return;
    const submit = control.closest("form")?.querySelector<HTMLElement>("[type=submit]");
    submit?.focus({ preventScroll: true });
  }, [busy]);
}
