import { Fragment, type ReactNode, useEffect, useState } from "react";

interface GrowingListProps<T> {
  items: readonly T[];
  /** What tells an item from all others; its `id` when absent. */
  keyOf?: (item: T) => string;
  /** What marks the end of what is drawn: a list element takes nothing but its own items. */
  end?: "div" | "li" | "tr";
  /** How many are drawn at a time; fewer where each letter brings another list. */
  step?: number;
  /** How many are drawn in any case: an entry with the keyboard must not vanish beneath new ones. */
  atLeast?: number;
  children: (item: T) => ReactNode;
}

/** A list without pages: it is drawn some rows further than its reader has come. */
export function GrowingList<T extends { id: string }>({
  items,
  keyOf = ({ id }) => id,
  end: End = "div",
  // Whoever types above the list waits for every row of it.
  step = 40,
  atLeast = 0,
  children,
}: GrowingListProps<T>) {
  const [reached, setReached] = useState(step);
  const drawn = Math.max(reached, atLeast);
  const [end, setEnd] = useState<Element | null>(null);

  useEffect(() => {
    if (!end) return;
    const observer = new IntersectionObserver(
      ([entry]) => entry?.isIntersecting && setReached(drawn + step),
      { rootMargin: "1500px" },
    );
    observer.observe(end);
    return () => observer.disconnect();
  }, [drawn, end, step]);

  return (
    <>
      {items.slice(0, drawn).map((item) => (
        <Fragment key={keyOf(item)}>{children(item)}</Fragment>
      ))}
      {drawn < items.length && <End ref={setEnd} aria-hidden="true" />}
    </>
  );
}
