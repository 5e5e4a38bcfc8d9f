import { type RefObject, useEffect, useRef } from "react";
import { useLocation } from "react-router";
import { isWriting } from "../core/kit/isWriting";
import { usePageTitle } from "../core/translation/usePageTitle";

/**
 * Announces each new screen as a browser announces a page: it sets the title and moves focus to the
 * content.
 */
export function useAnnounceScreen(title: string, content: RefObject<HTMLElement | null>): void {
  const { pathname } = useLocation();
  const shown = useRef(pathname);

  usePageTitle(title === "VovazEzozer" ? title : `${title} · VovazEzozer`);

  useEffect(() => {
    if (shown.current === pathname) return;
    shown.current = pathname;
    const active = document.activeElement;
    // Keep focus where the new screen has set it. A link of the old screen may also still have
    // focus, but it is hidden while the new screen loads.
    if (content.current?.contains(active) && active?.checkVisibility()) return;
    // Keep focus in the assistant while the user writes a message there.
    if (active?.shadowRoot && isWriting()) return;
    content.current?.focus({ preventScroll: true });
  }, [pathname, content]);
}
