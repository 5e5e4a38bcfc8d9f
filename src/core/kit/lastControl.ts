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
 * The element that has focus, or the button or link that was pressed last. A pressed button loses
 * focus when it is disabled while data loads, and in Safari it never gets focus.
 */
export const lastControl = (): Element | null =>
  document.activeElement === document.body ? pressed : document.activeElement;

/** Returns focus to a control. If an action has disabled it meanwhile, it still counts as pressed. */
export function returnFocusTo(control: HTMLElement): void {
  pressed = control;
  control.focus();
}
