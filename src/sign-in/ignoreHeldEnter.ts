import type { KeyboardEvent } from "react";

/** While Enter is held down, it would send a wrong PIN or code until the account is blocked. */
export function ignoreHeldEnter(event: KeyboardEvent): void {
  if (event.repeat && event.key === "Enter") event.preventDefault();
}
