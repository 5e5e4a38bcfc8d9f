import type { KeyboardEvent } from "react";

/**
 * While Enter is held down, browsers send a form again and again. A wrong PIN would block the
 * account.
 */
export function ignoreHeldEnter(event: KeyboardEvent): void {
  if (event.repeat && event.key === "Enter") event.preventDefault();
}
