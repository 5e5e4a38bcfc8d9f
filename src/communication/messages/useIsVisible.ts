import { useEffect, useRef, useState } from "react";

/** Whether any part of the element is visible in the window; undefined until that is known. */
export function useIsVisible<T extends Element>() {
  const element = useRef<T>(null);
  const [isVisible, setVisible] = useState<boolean>();
  useEffect(() => {
    if (!element.current) return;
    const observer = new IntersectionObserver((changes) =>
      setVisible(changes.at(-1)?.isIntersecting),
    );
    observer.observe(element.current);
    return () => observer.disconnect();
  }, []);
  return [element, isVisible] as const;
}
