/**
 * Tells CSS how much of the window a phone's keyboard leaves visible: while it is open, the root
 * element has the class `typing` and the sizes `--seen-top` and `--seen-height`. Browsers don't
 * resize the page for the keyboard, so it covers the lower edge.
 */
export function followKeyboard(): void {
  const seen = window.visualViewport;
  if (!seen) return;
  const root = document.documentElement;
  const follow = () => {
    // Zooming in also makes the visible part smaller.
    const isOpen = seen.scale < 1.05 && root.clientHeight - seen.height > 120;
    const opens = isOpen && !root.classList.contains("typing");
    root.classList.toggle("typing", isOpen);
    root.style.setProperty("--seen-top", `${seen.offsetTop}px`);
    root.style.setProperty("--seen-height", `${seen.height}px`);
    // The visible part is smaller now, and the field with focus may be outside it.
    if (opens) document.activeElement?.scrollIntoView({ block: "nearest" });
  };
  seen.addEventListener("resize", follow);
  seen.addEventListener("scroll", follow);
}
