import type { FormEvent } from "react";

/** The button is disabled while the field is empty and would lose the focus. */
export function goOnWriting({ currentTarget }: FormEvent<HTMLFormElement>): void {
  if (document.activeElement instanceof HTMLButtonElement) {
    currentTarget.querySelector("textarea")?.focus({ preventScroll: true });
  }
}
