/**
 * Tells whether animation is welcome: false where there is no window, such as on a server, and
 * true in a browser that lacks `matchMedia` or reports no wish for reduced motion.
 */
export const prefersMotion = (): boolean =>
  typeof window !== "undefined" && !window.matchMedia?.("(prefers-reduced-motion: reduce)").matches;
