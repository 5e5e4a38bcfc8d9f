/**
 * Scrolls whenever the page has changed its length, since its parts load one after another. Stops
 * as soon as the user does anything. Returns the function that stops it earlier.
 */
export function whilePageGrows(scroll: () => void): () => void {
  const observer = new ResizeObserver(scroll);
  const stop = () => observer.disconnect();
  for (const move of ["wheel", "pointerdown", "keydown"]) {
    window.addEventListener(move, stop, { once: true, passive: true });
  }
  observer.observe(document.body);
  return stop;
}
