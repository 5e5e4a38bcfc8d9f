import { type RefObject, useEffect, useRef } from "react";

/**
 * Focuses an entry that the user has just added to a list, since it may be far below. `fieldAt`
 * returns the name of an entry's first field. Returns the ref for the element around the list.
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
