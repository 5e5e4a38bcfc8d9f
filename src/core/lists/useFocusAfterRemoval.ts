import { type FocusEvent, useLayoutEffect, useRef } from "react";

/**
 * For lists whose entries disappear when the user acts on them. Moves focus to the entry that takes
 * the removed one's place, so that it does not return to the top of the page. Pass the returned
 * props to the element around the entries.
 */
export function useFocusAfterRemoval<List extends HTMLElement = HTMLDivElement>(entries: unknown) {
  const list = useRef<List>(null);
  const focusedIndex = useRef(-1);

  // biome-ignore lint/correctness/useExhaustiveDependencies: it must run after each change of the list.
  useLayoutEffect(() => {
    const isLost = focusedIndex.current >= 0 && document.activeElement === document.body;
    const { children } = list.current ?? document.body;
    const next = children[Math.min(focusedIndex.current, children.length - 1)];
    if (isLost)
      next?.querySelector<HTMLElement>("button:enabled, a[href]")?.focus({ preventScroll: true });
  }, [entries]);

  return {
    ref: list,
    onFocus({ target, currentTarget }: FocusEvent) {
      focusedIndex.current = [...currentTarget.children].findIndex((entry) =>
        entry.contains(target),
      );
    },
    // Not called when a focused entry is removed, so `focusedIndex` still has its index then.
    onBlur() {
      focusedIndex.current = -1;
    },
  };
}
