import { useLayoutEffect, useRef } from "react";
import { isField } from "../forms/fieldValue";

/**
 * A disabled control loses focus. This returns it when the action ends. A field that stays disabled,
 * since the outcome of its form's write is unknown, passes it on to the submit button.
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
    if (!isLost() || !isField(control)) return;
    const submit = control.form?.querySelector<HTMLElement>("[type=submit]");
    submit?.focus({ preventScroll: true });
  }, [busy]);
}
