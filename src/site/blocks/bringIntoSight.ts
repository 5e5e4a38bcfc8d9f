import { scrollMotion } from "../../core/kit/scrollMotion";

/** Leads to what a choice has changed, when most of it lies outside of the window. */
export function bringIntoSight(element: Element | null): void {
  if (!element) return;
  const { top, bottom, height } = element.getBoundingClientRect();
  const seen = Math.min(bottom, innerHeight) - Math.max(top, 0);
  if (seen < height / 2) element.scrollIntoView({ behavior: scrollMotion(), block: "nearest" });
}
