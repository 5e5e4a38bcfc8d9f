/** From what the last row of a class reads at a glance to a whole worksheet. */
const sizes = [7, 5, 3.4, 2.6, 2, 1.5];
/** Above it a word that would have to be broken is too large; below it, easier to read in two. */
const BROKEN = 3.4;

/**
 * Gives the text inside the largest `--size` at which all of it can be seen, and again whenever its
 * room changes; what fits at no size is scrolled. Answers the operation that ends it.
 */
export function fitText(room: HTMLElement | null): (() => void) | undefined {
  if (!room) return undefined;
  const resize = () => {
    const fits = sizes.some((size) => {
      room.style.setProperty("--size", String(size));
      room.style.overflowWrap = size > BROKEN ? "normal" : "anywhere";
      const { scrollHeight, clientHeight, scrollWidth, clientWidth } = room;
      return scrollHeight <= clientHeight && scrollWidth <= clientWidth;
    });
    // The keyboard has to reach what it scrolls.
    room.tabIndex = fits ? -1 : 0;
  };
  resize();
  const observer = new ResizeObserver(resize);
  observer.observe(room);
  document.fonts.addEventListener("loadingdone", resize);
  return () => {
    observer.disconnect();
    document.fonts.removeEventListener("loadingdone", resize);
  };
}
