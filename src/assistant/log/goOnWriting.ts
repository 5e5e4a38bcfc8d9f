import type { FormEvent } from "react";

/** The button locks while there is no next question, and would lose the focus. */
export function goOnWriting({ currentTarget }: FormEvent<HTMLFormElement>): void {
  if (document.activeElement instanceof HTMLButtonElement) {
    currentTarget.querySelector("textarea")?.focus({ preventScroll: true });
  }
}
