import { type FocusEvent, useLayoutEffect, useRef } from "react";

/**
 * For lists whose entries or their buttons disappear when the user acts on them. Moves focus to the
 * entry in the same place, or to the nearest one with a control, so that it does not return to the
 * top of the page. Pass the returned props to the element around the entries.
 */
export function useFocusAfterRemoval<List extends HTMLElement = HTMLDivElement>(entries: unknown) {
  const list = useRef<List>(null);
  const focusedIndex = useRef(-1);

  // biome-ignore lint/correctness/useExhaustiveDependencies: it must run after each change of the list.
  useLayoutEffect(() => {
    if (focusedIndex.current < 0 || document.activeElement !== document.body) return;
    const shown = [...(list.current?.children ?? [])];
    const before = shown.splice(0, Math.min(focusedIndex.current, shown.length - 1));
    for (const entry of [...shown, ...before.reverse()]) {
      const control = entry.querySelector<HTMLElement>("button:enabled, a[href]");
      if (!control) continue;
      control.focus({ preventScroll: true });
      return;
    }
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
