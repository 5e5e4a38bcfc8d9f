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
 * What gets the keyboard back when the dialog that opens now is closed. A button that was disabled until
 * the dialog's data had come has lost it by then.
 */
export const openerOfDialog = (): Element | null =>
  document.activeElement === document.body ? pressed : document.activeElement;
