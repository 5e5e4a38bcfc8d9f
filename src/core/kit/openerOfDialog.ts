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
 * Call this when a dialog opens: returns the element that gets focus when it closes. A button that
 * was disabled while the dialog's data loaded has already lost focus, so this remembers the click.
 */
export const openerOfDialog = (): Element | null =>
  document.activeElement === document.body ? pressed : document.activeElement;
