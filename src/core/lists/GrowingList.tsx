import { Fragment, type ReactNode, useEffect, useState } from "react";
import { flushSync } from "react-dom";

interface GrowingListProps<T> {
  items: readonly T[];
  /** The React key of an item; by default its `id`. */
  keyOf?: (item: T) => string;
  /**
   * The element type of the marker at the end, since lists and tables allow only certain children.
   */
  endMarker?: "div" | "li" | "tr";
  /** The number of items added at a time; use fewer if the list changes with each typed letter. */
  step?: number;
  /** The minimum number of rendered items, so that an item with focus is never removed. */
  atLeast?: number;
  children: (item: T) => ReactNode;
}

/** A list without pages: it renders more items as the user scrolls, and all of them on paper. */
export function GrowingList<T extends { id: string }>({
  items,
  keyOf = ({ id }) => id,
  endMarker: MarkerTag = "div",
  step = 40,
  atLeast = 0,
  children,
}: GrowingListProps<T>) {
  const [reached, setReached] = useState(step);
  const count = Math.max(reached, atLeast);
  const [marker, setMarker] = useState<Element | null>(null);

  useEffect(() => {
    if (!marker) return;
    const observer = new IntersectionObserver(
      ([entry]) => entry?.isIntersecting && setReached(count + step),
      { rootMargin: "1500px" },
    );
    observer.observe(marker);
    return () => observer.disconnect();
  }, [count, marker, step]);

  useEffect(() => {
    const showAll = () => flushSync(() => setReached(Number.POSITIVE_INFINITY));
    window.addEventListener("beforeprint", showAll);
    return () => window.removeEventListener("beforeprint", showAll);
  }, []);

  return (
    <>
      {items.slice(0, count).map((item) => (
        <Fragment key={keyOf(item)}>{children(item)}</Fragment>
      ))}
      {count < items.length && <MarkerTag ref={setMarker} aria-hidden="true" />}
    </>
  );
}
