/**
 * The text sizes, each about a percentage of the slide's width. The largest can be read from the
 * last row of the class; at the smallest, a whole worksheet fits.
 */
const sizes = [7, 5, 3.4, 2.6, 2, 1.5];
/** Up to this size, long words may be broken; above it, the text gets smaller instead. */
const MAX_BREAKING_SIZE = 3.4;

/**
 * Gives the text the largest `--size` at which it fits into the element, and does so again whenever
 * the element's size changes. A text that fits at no size scrolls. Returns the function that stops
 * this.
 */
export function fitText(element: HTMLElement | null): (() => void) | undefined {
  if (!element) return undefined;
  const resize = () => {
    const fits = sizes.some((size) => {
      element.style.setProperty("--size", String(size));
      element.style.overflowWrap = size > MAX_BREAKING_SIZE ? "normal" : "anywhere";
      const { scrollHeight, clientHeight, scrollWidth, clientWidth } = element;
      return scrollHeight <= clientHeight && scrollWidth <= clientWidth;
    });
    // Keyboard users must be able to focus what scrolls.
    element.tabIndex = fits ? -1 : 0;
  };
  resize();
  const observer = new ResizeObserver(resize);
  observer.observe(element);
  document.fonts.addEventListener("loadingdone", resize);
  return () => {
    observer.disconnect();
    document.fonts.removeEventListener("loadingdone", resize);
  };
}
