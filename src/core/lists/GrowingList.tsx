import { Fragment, type ReactNode, useEffect, useState } from "react";

interface GrowingListProps<T> {
  items: readonly T[];
  /** The React key of an item; by default its `id`. */
  keyOf?: (item: T) => string;
  /**
   * The element type of the marker at the end, since lists and tables allow only certain children.
   */
  end?: "div" | "li" | "tr";
  /** The number of items added at a time; use fewer where each typed letter brings another list. */
  step?: number;
  /** The minimum number of rendered items, so that an item with focus is never removed. */
  atLeast?: number;
  children: (item: T) => ReactNode;
}

/** A list without pages: it renders more items as the user scrolls. */
export function GrowingList<T extends { id: string }>({
  items,
  keyOf = ({ id }) => id,
  end: End = "div",
  // Typing in a search above the list renders every item again.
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
