import { useLayoutEffect, useRef } from "react";

/**
 * A control loses focus when an action disables it. This restores focus when the action ends. If
 * the control stays disabled, focus moves to its form's submit button.
 */
export function useFocusAfterAction(busy: boolean): void {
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
    submit?.focus();
  }, [busy]);
}
