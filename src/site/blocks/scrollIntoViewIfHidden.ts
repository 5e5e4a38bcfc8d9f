import { scrollMotion } from "../../core/kit/scrollMotion";

/** Scrolls to the element, unless at least half of it is visible below the site's header. */
export function scrollIntoViewIfHidden(element: Element | null): void {
  if (!element) return;
  const { top, bottom, height } = element.getBoundingClientRect();
  const header = document.querySelector(".vx-header")?.getBoundingClientRect().bottom ?? 0;
  const visibleHeight = Math.min(bottom, innerHeight) - Math.max(top, header);
  if (visibleHeight < height / 2)
    element.scrollIntoView({ behavior: scrollMotion(), block: "nearest" });
}
