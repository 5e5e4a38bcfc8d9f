import { useEffect, useLayoutEffect, useRef } from "react";
import type { DirectMessage } from "./directMessages";

/** As near to its end the reader of a conversation wants to see what comes next. */
const NEAR = 90;

/**
 * Keeps the end of a conversation in sight while its reader is there; whoever reads further up keeps
 * their place, also when earlier messages come in above it.
 */
export function useFollowEnd(messages: readonly DirectMessage[], userId: string) {
  const area = useRef<HTMLElement>(null);
  const followsEnd = useRef(true);
  const last = useRef<{ first?: string; end?: string; height: number }>({ height: 0 });

  useLayoutEffect(() => {
    const element = area.current;
    if (!element) return;
    const [first, end] = [messages[0], messages.at(-1)];
    const before = last.current;
    last.current = { first: first?.id, end: end?.id, height: element.scrollHeight };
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
      last.current.height = element.scrollHeight;
      if (followsEnd.current) element.scrollTop = element.scrollHeight;
    };
    const follow = () => {
      last.current.height = element.scrollHeight;
      followsEnd.current = element.scrollHeight - element.scrollTop - element.clientHeight < NEAR;
    };
    // The reply field grows, and a phone's keyboard opens.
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
