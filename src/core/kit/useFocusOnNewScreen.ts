import { type RefObject, useEffect, useRef } from "react";
import { useLocation } from "react-router";
import { isWriting } from "./isWriting";
import { lastControl } from "./lastControl";

/**
 * Moves focus to the content whenever another screen opens, so that screen readers announce it as
 * they announce a page.
 */
export function useFocusOnNewScreen(content: RefObject<HTMLElement | null>): void {
  const { pathname, search } = useLocation();
  const shown = useRef(pathname);

  // biome-ignore lint/correctness/useExhaustiveDependencies: it must run after each change of the address.
  useEffect(() => {
    // If the control that led here is gone, an entry has replaced its list on the same screen, or
    // this whole frame has replaced another one. On the first page of a visit there was none.
    const isControlGone = lastControl()?.isConnected === false;
    if (shown.current === pathname && !isControlGone) return;
    shown.current = pathname;
    const active = document.activeElement;
    // Keep focus where the new screen has set it. A link of the old screen may also still have
    // focus, but it is hidden while the new screen loads.
    if (content.current?.contains(active) && active?.checkVisibility()) return;
    // Keep focus in the assistant while the user writes a message there.
    if (active?.shadowRoot && isWriting()) return;
    content.current?.focus({ preventScroll: true });
  }, [pathname, search, content]);
}
