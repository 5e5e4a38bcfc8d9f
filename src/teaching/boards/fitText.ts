/** From a size that the last row reads at a glance down to a whole worksheet. */
const sizes = [7, 5, 3.4, 2.6, 2, 1.5];
/** Up to this size, long words may be broken; above it, the text gets smaller instead. */
const BROKEN = 3.4;

/**
 * Gives the text the largest `--size` at which it fits, and does so again whenever the room
 * changes. A text that fits at no size scrolls. Returns the function that stops this.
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
    // Keyboard users must be able to focus what scrolls.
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
