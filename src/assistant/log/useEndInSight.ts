import { useEffect, useRef } from "react";
import { scrollMotion } from "../../core/kit/scrollMotion";

/** Brings what was said last into sight whenever `state` tells that something was. */
export function useEndInSight(state: string) {
  const log = useRef<HTMLDivElement>(null);
  const seen = useRef(state);
  useEffect(() => {
    // A conversation that has only been opened stays where its reader has come to.
    if (seen.current === state) return;
    seen.current = state;
    const end = log.current?.lastElementChild;
    end?.scrollIntoView({ block: "nearest", behavior: scrollMotion() });
  }, [state]);
  return log;
}
