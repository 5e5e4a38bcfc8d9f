import { useEffect, useRef, useState } from "react";

/** Whether any part of the element is visible in the window; undefined until that is known. */
export function useInSight<T extends Element>() {
  const element = useRef<T>(null);
  const [isInSight, setInSight] = useState<boolean>();
  useEffect(() => {
    if (!element.current) return;
    const observer = new IntersectionObserver((changes) =>
      setInSight(changes.at(-1)?.isIntersecting),
    );
    observer.observe(element.current);
    return () => observer.disconnect();
  }, []);
  return [element, isInSight] as const;
}
