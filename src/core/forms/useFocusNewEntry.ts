import { type RefObject, useEffect, useRef } from "react";

/**
 * For lists that grow by a button: focuses the new entry, which may be far below. `fieldAt` finds
 * the first field of an entry. Returns the ref for the element around the list.
 */
export function useFocusNewEntry<Container extends HTMLElement>(
  count: number,
  fieldAt: (index: number) => string,
): RefObject<Container | null> {
  const container = useRef<Container>(null);
  const known = useRef(count);
  const newest = fieldAt(count - 1);

  useEffect(() => {
    if (count > known.current) {
      container.current?.querySelector<HTMLElement>(`[name="${newest}"]`)?.focus();
    }
    known.current = count;
  }, [count, newest]);
  return container;
}
