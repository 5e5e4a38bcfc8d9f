import { type RefObject, useEffect, useRef } from "react";
import { useLocation } from "react-router";

/** The page's own title. Read from the document it might be in another language. */
const siteTitle = "VovazEzozer — szkoła pełna możliwości | Corvanta";

/** Tells of each new screen as a browser tells of a page: by the title and by taking the keyboard. */
export function useNewScreen(title: string, content: RefObject<HTMLElement | null>): void {
  const { pathname } = useLocation();
  const shown = useRef(pathname);

  useEffect(
    () => () => {
      document.title = siteTitle;
    },
    [],
  );

  useEffect(() => {
    document.title = title === "VovazEzozer" ? title : `${title} · VovazEzozer`;
  }, [title]);

  useEffect(() => {
    if (shown.current === pathname) return;
    shown.current = pathname;
    // A field that the screen itself has chosen keeps the keyboard.
    if (!content.current?.contains(document.activeElement)) {
      content.current?.focus({ preventScroll: true });
    }
  }, [pathname, content]);
}
