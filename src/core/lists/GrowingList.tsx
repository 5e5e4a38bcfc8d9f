import { Fragment, type ReactNode, useEffect, useState } from "react";

interface GrowingListProps<T> {
  items: readonly T[];
  /** What tells an item from all others; its `id` when absent. */
  keyOf?: (item: T) => string;
  /** What marks the end of what is drawn: a list element takes nothing but its own items. */
  end?: "div" | "li";
  children: (item: T) => ReactNode;
}

/** Whoever types above the list waits for every row of it. */
const STEP = 40;

/** A list without pages: it is drawn some rows further than its reader has come. */
export function GrowingList<T extends { id: string }>({
  items,
  keyOf = ({ id }) => id,
  end: End = "div",
  children,
}: GrowingListProps<T>) {
  const [drawn, setDrawn] = useState(STEP);
  const [end, setEnd] = useState<Element | null>(null);

  useEffect(() => {
    if (!end) return;
    const observer = new IntersectionObserver(
      ([entry]) => entry?.isIntersecting && setDrawn(drawn + STEP),
      { rootMargin: "1500px" },
    );
    observer.observe(end);
    return () => observer.disconnect();
  }, [drawn, end]);

  return (
    <>
      {items.slice(0, drawn).map((item) => (
        <Fragment key={keyOf(item)}>{children(item)}</Fragment>
      ))}
      {drawn < items.length && <End ref={setEnd} aria-hidden="true" />}
    </>
  );
}
