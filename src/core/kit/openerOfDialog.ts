let pressed: HTMLElement | null = null;

if (typeof document !== "undefined") {
  document.addEventListener(
    "click",
    ({ target }) => {
      pressed = target instanceof Element ? target.closest("button, a") : null;
    },
    true,
  );
}

/**
 * The element that gets focus back when the opening dialog closes. A button that was disabled while
 * the dialog's data loaded has already lost focus.
 */
export const openerOfDialog = (): Element | null =>
  document.activeElement === document.body ? pressed : document.activeElement;
