import { useEffect, useLayoutEffect, useRef } from "react";
import type { DirectMessage } from "./directMessages";

/**
 * Up to this distance from the end, in pixels, the conversation scrolls to new messages.
 * `.bubbles-end` must have the same height.
 */
const NEAR_END = 90;

/** The IDs of the first and the last message, and the size of the area. */
interface Layout {
  firstId?: string;
  lastId?: string;
  scrollHeight: number;
  clientHeight: number;
}

/**
 * Keeps the end of a conversation visible while the user is there. If they have scrolled up, their
 * position stays, even when earlier messages are added above.
 */
export function useStickToBottom(messages: readonly DirectMessage[], userId: string) {
  const area = useRef<HTMLElement>(null);
  const followsEnd = useRef(true);
  const layout = useRef<Layout>({ scrollHeight: 0, clientHeight: 0 });

  useLayoutEffect(() => {
    const element = area.current;
    if (!element) return;
    const [first, last] = [messages[0], messages.at(-1)];
    const before = layout.current;
    layout.current = { firstId: first?.id, lastId: last?.id, ...sizeOf(element) };
    // Earlier messages were added above.
    if (before.firstId !== first?.id && before.lastId === last?.id) {
      followsEnd.current = false;
      element.scrollTop += element.scrollHeight - before.scrollHeight;
      return;
    }
    if (before.lastId !== last?.id && last?.sender_id === userId) followsEnd.current = true;
    if (followsEnd.current) element.scrollTop = element.scrollHeight;
  }, [messages, userId]);

  useEffect(() => {
    const element = area.current;
    if (!element) return;
    const onResize = () => {
      Object.assign(layout.current, sizeOf(element));
      if (followsEnd.current) element.scrollTop = element.scrollHeight;
    };
    const onScroll = () => {
      const { scrollHeight, clientHeight, scrollTop } = element;
      const { current } = layout;
      // If the size has changed, the browser has scrolled, not the user.
      if (scrollHeight !== current.scrollHeight || clientHeight !== current.clientHeight)
        onResize();
      else followsEnd.current = scrollHeight - scrollTop - clientHeight < NEAR_END;
    };
    // The size changes when the reply field grows and when a phone's keyboard opens.
    const observer = new ResizeObserver(onResize);
    observer.observe(element);
    element.addEventListener("scroll", onScroll, { passive: true });
    return () => {
      observer.disconnect();
      element.removeEventListener("scroll", onScroll);
    };
  }, []);

  return area;
}

const sizeOf = ({ scrollHeight, clientHeight }: Element) => ({ scrollHeight, clientHeight });
