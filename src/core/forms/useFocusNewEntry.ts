import { type RefObject, useEffect, useRef } from "react";

/**
 * For lists that grow by a button: focuses the new entry, which may be far below. `fieldAt` finds
 * the first field of an entry. Returns the ref for the element around the list.
 */
export function useFocusNewEntry<Holder extends HTMLElement>(
  count: number,
  fieldAt: (index: number) => string,
): RefObject<Holder | null> {
  const holder = useRef<Holder>(null);
  const known = useRef(count);
  const newest = fieldAt(count - 1);

  useEffect(() => {
    if (count > known.current) {
      holder.current?.querySelector<HTMLElement>(`[name="${newest}"]`)?.focus();
    }
    known.current = count;
  }, [count, newest]);
  return holder;
}
