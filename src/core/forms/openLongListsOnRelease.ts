// Chromium puts the list of a select over the select itself if it fits neither above nor below it. A
// press would then open the list under the mouse, and its release choose another option. So open such
// lists on release.

/** Only Chromium tells which device caused a mouse event. */
interface ChromiumMouseEvent extends MouseEvent {
  sourceCapabilities?: { firesTouchEvents: boolean } | null;
}

/** The select that the mouse has pressed, until the button is released. */
let pressed: HTMLSelectElement | undefined;

if (typeof document !== "undefined" && "showPicker" in HTMLSelectElement.prototype) {
  document.addEventListener("mousedown", (event: ChromiumMouseEvent) => {
    const { target, button, defaultPrevented, sourceCapabilities } = event;
    pressed = undefined;
    if (button !== 0 || defaultPrevented || sourceCapabilities?.firesTouchEvents !== false) return;
    if (!(target instanceof HTMLSelectElement) || hasSpace(target)) return;
    event.preventDefault();
    target.focus({ preventScroll: true });
    pressed = target;
  });
  // Also if the mouse has left the select: some users choose by dragging.
  document.addEventListener("mouseup", () => {
    if (pressed?.isConnected) pressed.showPicker();
    pressed = undefined;
  });
}

/** Whether the list surely fits above or below the select. Its rows are lower than the select. */
function hasSpace(select: HTMLSelectElement): boolean {
  const { top, bottom, height } = select.getBoundingClientRect();
  return select.options.length * height <= Math.max(top, innerHeight - bottom);
}
