import { useEffect, useRef } from "react";
import { useLocation } from "react-router";
import { scrollMotion } from "./scrollMotion";

/**
 * Scrolls to a part of the screen once it is rendered, if the address ends with its id. It does so
 * only once per visit.
 */
export function useAnchor(id: string, stands: boolean): void {
  const { hash, key } = useLocation();
  const reached = useRef("");
  useEffect(() => {
    if (!stands || hash !== `#${id}` || reached.current === key) return;
    reached.current = key;
    document.getElementById(id)?.scrollIntoView({ behavior: scrollMotion() });
  }, [id, stands, hash, key]);
}
