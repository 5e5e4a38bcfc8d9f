import { useEffect, useLayoutEffect, useRef } from "react";
import type { DirectMessage } from "./directMessages";

/**
 * This close to the end, in pixels, the user wants to see new messages. `.bubbles-end` must have
 * the same height.
 */
const NEAR_END = 90;

interface Shown {
  first?: string;
  end?: string;
  /** The height of all messages, and of the visible part. */
  height: number;
  room: number;
}

/**
 * Keeps the end of a conversation visible while the user is there. If they have scrolled up, their
 * position stays, even when earlier messages are added above.
 */
export function useStickToBottom(messages: readonly DirectMessage[], userId: string) {
  const area = useRef<HTMLElement>(null);
  const followsEnd = useRef(true);
  const last = useRef<Shown>({ height: 0, room: 0 });

  useLayoutEffect(() => {
    const element = area.current;
    if (!element) return;
    const [first, end] = [messages[0], messages.at(-1)];
    const before = last.current;
    last.current = { first: first?.id, end: end?.id, ...sizeOf(element) };
    if (before.first !== first?.id && before.end === end?.id) {
      followsEnd.current = false;
      element.scrollTop += element.scrollHeight - before.height;
      return;
    }
    if (before.end !== end?.id && end?.sender_id === userId) followsEnd.current = true;
    if (followsEnd.current) element.scrollTop = element.scrollHeight;
  }, [messages, userId]);

  useEffect(() => {
    const element = area.current;
    if (!element) return;
    const settle = () => {
      Object.assign(last.current, sizeOf(element));
      if (followsEnd.current) element.scrollTop = element.scrollHeight;
    };
    const follow = () => {
      const { height, room } = sizeOf(element);
      const { scrollTop } = element;
      // If the size has changed, the browser has scrolled, not the user.
      if (height !== last.current.height || room !== last.current.room) settle();
      else followsEnd.current = height - scrollTop - room < NEAR_END;
    };
    // The size changes when the reply field grows and when a phone's keyboard opens.
    const observer = new ResizeObserver(settle);
    observer.observe(element);
    element.addEventListener("scroll", follow, { passive: true });
    return () => {
      observer.disconnect();
      element.removeEventListener("scroll", follow);
    };
  }, []);

  return area;
}

const sizeOf = ({ scrollHeight, clientHeight }: Element) => ({
  height: scrollHeight,
  room: clientHeight,
});
