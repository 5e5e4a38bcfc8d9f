import { useEffect, useRef } from "react";
import { useLocation } from "react-router";
import { scrollMotion } from "./scrollMotion";
import { whilePageGrows } from "./whilePageGrows";

/**
 * Scrolls to the element with this id once it is rendered, if the address ends with `#` and the id.
 * It does so only once per visit.
 */
export function useAnchor(id: string, isRendered: boolean): void {
  const { hash, key } = useLocation();
  const reached = useRef("");
  useEffect(() => {
    if (!isRendered || hash !== `#${id}` || reached.current === key) return;
    reached.current = key;
    return whilePageGrows(() =>
      document.getElementById(id)?.scrollIntoView({ behavior: scrollMotion() }),
    );
  }, [id, isRendered, hash, key]);
}
