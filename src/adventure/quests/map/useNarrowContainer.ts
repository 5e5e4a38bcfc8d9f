/*
 * Measures an element before the browser paints and again whenever its size changes, so a layout
 * can follow the width of its own container instead of the window's.
 */
import { type RefObject, useLayoutEffect, useState } from "react";

/** Whether the element is narrower than `width` pixels. */
export function useNarrowContainer(element: RefObject<Element | null>, width = 640): boolean {
  const [isNarrow, setIsNarrow] = useState(false);

  useLayoutEffect(() => {
    const container = element.current;
    if (!container) return;
    const measure = () => setIsNarrow(container.getBoundingClientRect().width < width);
    measure();
    // Without ResizeObserver, only a change of the window's size leads to a new measurement.
    if (!("ResizeObserver" in window)) {
      addEventListener("resize", measure);
      return () => removeEventListener("resize", measure);
    }
    const observer = new ResizeObserver(measure);
    observer.observe(container);
    return () => observer.disconnect();
  }, [element, width]);

  return isNarrow;
}
