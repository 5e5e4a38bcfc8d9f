import { isWithin } from "./isWithin";

let pressed: HTMLElement | null = null;
/** Where the pressed control was before its action changed the page. */
let pressedArea: DOMRect | undefined;

if (typeof document !== "undefined") {
  document.addEventListener(
    "click",
    (event) => {
      const { target, detail } = event;
      const control = target instanceof Element ? target.closest<HTMLElement>("button, a") : null;
      // After the first half of a double-click, another button can be under the pointer, such as the
      // same one of the next entry. The user hasn't meant to press it. Two things look similar but are
      // meant: Android also counts quick taps on two neighbouring buttons as a double-tap, and users
      // who clear a list by clicking quickly go on to a third click.
      const isSecondHalf = detail === 2 && pressedArea && isWithin(event, pressedArea);
      if (isSecondHalf && control && control !== pressed) {
        event.preventDefault();
        event.stopPropagation();
      } else {
        pressed = control;
        pressedArea = control?.getBoundingClientRect();
      }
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
