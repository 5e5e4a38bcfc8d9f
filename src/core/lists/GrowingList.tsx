import { Fragment, type ReactNode, useEffect, useRef, useState } from "react";

interface GrowingListProps<T> {
  items: readonly T[];
  children: (item: T) => ReactNode;
}

/** Whoever types above the list waits for every row of it. */
const STEP = 40;

/** A list without pages: it is drawn some rows further than its reader has come. */
export function GrowingList<T extends { id: string }>({ items, children }: GrowingListProps<T>) {
  const [drawn, setDrawn] = useState(STEP);
  const end = useRef<HTMLDivElement>(null);
  const hasMore = drawn < items.length;

  useEffect(() => {
    if (!hasMore || !end.current) return;
    const observer = new IntersectionObserver(
      ([entry]) => entry?.isIntersecting && setDrawn(drawn + STEP),
      { rootMargin: "1500px" },
    );
    observer.observe(end.current);
    return () => observer.disconnect();
  }, [drawn, hasMore]);

  return (
    <>
      {items.slice(0, drawn).map((item) => (
        <Fragment key={item.id}>{children(item)}</Fragment>
      ))}
      {hasMore && <div ref={end} />}
    </>
  );
}
