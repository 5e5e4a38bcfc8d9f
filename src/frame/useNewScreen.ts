import { type RefObject, useEffect, useRef } from "react";
import { useLocation } from "react-router";
import { isWriting } from "../core/kit/isWriting";
import { usePageTitle } from "../core/translation/usePageTitle";

/** Tells of each new screen as a browser tells of a page: by the title and by taking the keyboard. */
export function useNewScreen(title: string, content: RefObject<HTMLElement | null>): void {
  const { pathname } = useLocation();
  const shown = useRef(pathname);

  usePageTitle(title === "VovazEzozer" ? title : `${title} · VovazEzozer`);

  useEffect(() => {
    if (shown.current === pathname) return;
    shown.current = pathname;
    const active = document.activeElement;
    // A field that the screen itself has chosen keeps the keyboard; the link that led here does not,
    // which waits out of sight until the new screen has loaded.
    if (content.current?.contains(active) && active?.checkVisibility()) return;
    // Neither does a message that the user is writing to the assistant lose it.
    if (active?.shadowRoot && isWriting()) return;
    content.current?.focus({ preventScroll: true });
  }, [pathname, content]);
}
