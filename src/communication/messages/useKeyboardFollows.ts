import { type RefObject, useEffect, useRef } from "react";

/**
 * In a narrow window a conversation takes the list's place, and the keyboard goes with it: into the
 * conversation, and back to the row that it was opened from.
 */
export function useKeyboardFollows(openId: string, conversation: RefObject<HTMLElement | null>) {
  const opener = useRef<HTMLElement>(null);
  useEffect(() => {
    const focused = document.activeElement;
    const isOut =
      focused === document.body || !focused?.checkVisibility({ visibilityProperty: true });
    if (!openId) {
      if (isOut) opener.current?.focus({ preventScroll: true });
      opener.current = null;
    } else if (focused instanceof HTMLElement && !conversation.current?.contains(focused)) {
      opener.current = focused;
      if (isOut) conversation.current?.focus({ preventScroll: true });
    }
  }, [openId, conversation]);
}
