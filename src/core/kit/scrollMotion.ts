import { reducedMotion } from "./reducedMotion";

/** Smooth scrolling, or an instant jump for users who want less motion. */
export const scrollMotion = (): ScrollBehavior =>
  reducedMotion().matches || document.querySelector('[data-motion="reduced"]')
    ? "instant"
    : "smooth";
