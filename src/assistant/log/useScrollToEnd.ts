import { useEffect, useRef } from "react";
import { scrollMotion } from "../../core/kit/scrollMotion";

/** Scrolls to the latest message whenever `state` changes. */
export function useScrollToEnd(state: string) {
  const log = useRef<HTMLDivElement>(null);
  const seen = useRef(state);
  useEffect(() => {
    // Don't scroll a conversation that has only been opened.
    if (seen.current === state) return;
    seen.current = state;
    const end = log.current?.lastElementChild;
    end?.scrollIntoView({ block: "nearest", behavior: scrollMotion() });
  }, [state]);
  return log;
}
