import type { KeyboardEvent } from "react";

/**
 * Moves focus with the arrow keys from the field through the results and back. From a field with
 * text, it skips the first result.
 */
export function moveInResults(event: KeyboardEvent<HTMLElement>): void {
  const step = { ArrowDown: 1, ArrowUp: -1 }[event.key];
  if (!step || event.altKey || event.ctrlKey || event.metaKey || event.shiftKey) return;
  const field = event.currentTarget.querySelector("input");
  const results = [...event.currentTarget.querySelectorAll<HTMLElement>(".search-result")];
  const focusedIndex = results.findIndex((result) => result.matches(":focus"));
  const isInField = document.activeElement === field;
  if (focusedIndex < 0 && !(isInField && step > 0)) return;
  // Enter in the field already opens the first result.
  const from = isInField && field?.value && results.length > 1 ? 0 : focusedIndex;
  const target = from + step;
  event.preventDefault();
  // At the last result, focus stays there.
  (target < 0 ? field : (results[target] ?? results[focusedIndex]))?.focus();
}
