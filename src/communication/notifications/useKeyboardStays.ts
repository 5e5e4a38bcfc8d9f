import { type FocusEvent, useLayoutEffect, useRef } from "react";

/**
 * For lists whose entries go away by what the user does to them: the keyboard goes on at the entry
 * that has taken the place, and not at the top of the page. The answer belongs to the element around
 * the entries.
 */
export function useKeyboardStays(entries: readonly unknown[]) {
  const list = useRef<HTMLDivElement>(null);
  const place = useRef(-1);

  // biome-ignore lint/correctness/useExhaustiveDependencies: new entries are what it is about.
  useLayoutEffect(() => {
    const isLost = place.current >= 0 && document.activeElement === document.body;
    const { children } = list.current ?? document.body;
    const next = children[Math.min(place.current, children.length - 1)];
    if (isLost) next?.querySelector<HTMLElement>("button")?.focus({ preventScroll: true });
  }, [entries]);

  return {
    ref: list,
    onFocus({ target, currentTarget }: FocusEvent) {
      place.current = [...currentTarget.children].findIndex((entry) => entry.contains(target));
    },
    // An entry that goes away takes the focus with it without a word.
    onBlur() {
      place.current = -1;
    },
  };
}
