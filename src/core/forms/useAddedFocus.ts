import { type RefObject, useEffect, useRef } from "react";

/**
 * For lists that grow by a button: takes the keyboard to the new entry, which may stand far below
 * it. `fieldAt` names the first field of an entry; the answer belongs to what holds them all.
 */
export function useAddedFocus<Holder extends HTMLElement>(
  count: number,
  fieldAt: (place: number) => string,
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
