import { useEffect, useRef } from "react";
import { useLocation } from "react-router";
import { scrollMotion } from "./scrollMotion";

/**
 * Leads to a part of the screen as soon as it stands, where the address ends with its id. Whoever then
 * goes on is not led there again.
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
