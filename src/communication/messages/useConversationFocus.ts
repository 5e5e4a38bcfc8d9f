import { type RefObject, useEffect, useRef } from "react";

/**
 * On a narrow screen, an open conversation replaces the list. Moves focus into the conversation,
 * and back to the row that opened it.
 */
export function useConversationFocus(openId: string, conversation: RefObject<HTMLElement | null>) {
  const opener = useRef<HTMLElement>(null);
  useEffect(() => {
    const focused = document.activeElement;
    const isFocusLost =
      focused === document.body || !focused?.checkVisibility({ visibilityProperty: true });
    if (!openId) {
      if (isFocusLost) opener.current?.focus({ preventScroll: true });
      opener.current = null;
    } else if (focused instanceof HTMLElement && !conversation.current?.contains(focused)) {
      opener.current = focused;
      if (isFocusLost) conversation.current?.focus({ preventScroll: true });
    }
  }, [openId, conversation]);
}
