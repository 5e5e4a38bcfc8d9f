/** How the page scrolls by itself: in one step for those who want less motion. */
export const scrollMotion = (): ScrollBehavior =>
  matchMedia("(prefers-reduced-motion: reduce)").matches ||
  document.querySelector('[data-motion="reduced"]')
    ? "instant"
    : "smooth";
