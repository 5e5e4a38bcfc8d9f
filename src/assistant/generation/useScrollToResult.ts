import { useEffect, useEffectEvent, useRef } from "react";
import { isWriting } from "../../core/kit/isWriting";
import { scrollMotion } from "../../core/kit/scrollMotion";

/**
 * Scrolls to each new result, which on a phone is far below the submit button. Also moves the focus
 * there, unless the user is typing in a field. `result` changes with each result and is empty
 * before the first one.
 */
export function useScrollToResult(result: number | string | undefined) {
  const target = useRef<HTMLElement>(null);
  // Read this while rendering: afterwards, the unlocked form returns the focus to the field that
  // had it, even if the user isn't typing.
  const isTyping = isWriting();
  const show = useEffectEvent(() => {
    if (!target.current) return;
    if (!isTyping) target.current.focus({ preventScroll: true });
    const { top } = target.current.getBoundingClientRect();
    if (top >= 0 && top < innerHeight / 2) return;
    target.current.scrollIntoView({ behavior: scrollMotion(), block: "start" });
  });
  useEffect(() => {
    if (result) show();
  }, [result]);
  return target;
}
