/** Matches if the user's system asks for less motion. */
export const reducedMotion = () => matchMedia("(prefers-reduced-motion: reduce)");
