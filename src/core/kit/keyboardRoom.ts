/**
 * Tells styles what a phone's keyboard leaves of the window: while it is open, the root element has
 * the class `typing` and the sizes `--seen-top` and `--seen-height`. Browsers lay the page out as if
 * no keyboard were there, and hide whatever stands at its lower edge.
 */
export function followKeyboard(): void {
  const seen = window.visualViewport;
  if (!seen) return;
  const root = document.documentElement;
  const follow = () => {
    // A page that was zoomed into is seen in part, too.
    const isOpen = seen.scale < 1.05 && root.clientHeight - seen.height > 120;
    const opens = isOpen && !root.classList.contains("typing");
    root.classList.toggle("typing", isOpen);
    root.style.setProperty("--seen-top", `${seen.offsetTop}px`);
    root.style.setProperty("--seen-height", `${seen.height}px`);
    // The field may have been left outside what became smaller around it.
    if (opens) document.activeElement?.scrollIntoView({ block: "nearest" });
  };
  seen.addEventListener("resize", follow);
  seen.addEventListener("scroll", follow);
}
