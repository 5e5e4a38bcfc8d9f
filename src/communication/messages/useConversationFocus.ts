import { type RefObject, useEffect, useRef } from "react";

/**
 * On a narrow screen, an open conversation replaces the list. Moves focus into the conversation,
 * and back to the row that opened it.
 */
export function useConversationFocus(openId: string, conversation: RefObject<HTMLElement | null>) {
  const opener = useRef<HTMLElement>(null);
  useEffect(() => {
    const { current: content } = conversation;
    const focused = document.activeElement;
    const isFocusLost =
      focused === document.body || !focused?.checkVisibility({ visibilityProperty: true });
    if (!openId) {
      if (isFocusLost) opener.current?.focus({ preventScroll: true });
      opener.current = null;
    } else if (content && focused instanceof HTMLElement && !content.contains(focused)) {
      opener.current = focused;
      // On a phone, the conversation also covers buttons that stay visible, such as the one for a
      // new message.
      const coversPage = getComputedStyle(content).position === "fixed";
      if (isFocusLost || coversPage) content.focus({ preventScroll: true });
    }
  }, [openId, conversation]);
}
