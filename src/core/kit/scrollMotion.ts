/** Smooth scrolling, or an instant jump for users who want less motion. */
export const scrollMotion = (): ScrollBehavior =>
  matchMedia("(prefers-reduced-motion: reduce)").matches ||
  document.querySelector('[data-motion="reduced"]')
    ? "instant"
    : "smooth";
