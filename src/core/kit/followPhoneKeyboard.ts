/**
 * Tells CSS how much of the window a phone's keyboard leaves visible: while it is open, the root
 * element has the class `typing` and the sizes `--visible-top` and `--visible-height`. Browsers
 * don't resize the page for the keyboard, so it covers the lower edge.
 */
export function followPhoneKeyboard(): void {
  const viewport = window.visualViewport;
  if (!viewport) return;
  const root = document.documentElement;
  const follow = () => {
    // Zooming in also makes the visible part smaller.
    const isOpen = viewport.scale < 1.05 && root.clientHeight - viewport.height > 120;
    const opens = isOpen && !root.classList.contains("typing");
    root.classList.toggle("typing", isOpen);
    root.style.setProperty("--visible-top", `${viewport.offsetTop}px`);
    root.style.setProperty("--visible-height", `${viewport.height}px`);
    // The visible part is smaller now, and the field with focus may be outside it.
    if (opens) document.activeElement?.scrollIntoView({ block: "nearest" });
  };
  viewport.addEventListener("resize", follow);
  viewport.addEventListener("scroll", follow);
}
