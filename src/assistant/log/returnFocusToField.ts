import type { FormEvent } from "react";

/**
 * Moves the focus from the send button back to the text field. The button is disabled once the
 * field is empty and would lose the focus.
 */
export function returnFocusToField({ currentTarget }: FormEvent<HTMLFormElement>): void {
  if (document.activeElement instanceof HTMLButtonElement) {
    currentTarget.querySelector("textarea")?.focus({ preventScroll: true });
  }
}
