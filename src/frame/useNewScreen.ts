import { type RefObject, useEffect, useRef } from "react";
import { useLocation } from "react-router";

/**
 * Starts each new screen as a browser starts a page: at its top, with its name in the window's
 * title and the keyboard in its content.
 */
export function useNewScreen(title: string, content: RefObject<HTMLElement | null>) {
  const { pathname, key } = useLocation();
  const shown = useRef(pathname);
  const visited = useRef(new Set<string>());

  useEffect(() => {
    const earlier = document.title;
    return () => {
      document.title = earlier;
    };
  }, []);

  useEffect(() => {
    document.title = title === "VovazEzozer" ? title : `${title} · VovazEzozer`;
  }, [title]);

  useEffect(() => {
    const isReturn = visited.current.has(key);
    visited.current.add(key);
    if (shown.current === pathname) return;
    shown.current = pathname;
    // Going back, the browser finds the place where the user was.
    if (!isReturn) window.scrollTo(0, 0);
    if (!content.current?.contains(document.activeElement)) {
      content.current?.focus({ preventScroll: true });
    }
  }, [pathname, key, content]);
}
