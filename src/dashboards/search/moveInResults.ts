import type { KeyboardEvent } from "react";

/** Arrow keys lead from the field down the results and back; the first one is the field's own. */
export function moveInResults(event: KeyboardEvent<HTMLElement>): void {
  const step = { ArrowDown: 1, ArrowUp: -1 }[event.key];
  if (!step || event.altKey || event.ctrlKey || event.metaKey || event.shiftKey) return;
  const field = event.currentTarget.querySelector("input");
  const results = [...event.currentTarget.querySelectorAll<HTMLElement>(".search-result")];
  const now = results.findIndex((result) => result.matches(":focus"));
  const isInField = document.activeElement === field;
  if (now < 0 && !(isInField && step > 0)) return;
  // What Enter would open from the field needs no stop of its own.
  const from = isInField && field?.value && results.length > 1 ? 0 : now;
  event.preventDefault();
  (results[from + step] ?? (from + step < 0 ? field : results[now]))?.focus();
}
