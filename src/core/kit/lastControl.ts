import { isSamePlace } from "./isSamePlace";

let pressed: HTMLElement | null = null;
/** The last click, unless it was ignored. */
let lastClick: MouseEvent | undefined;

if (typeof document !== "undefined") {
  document.addEventListener(
    "click",
    (event) => {
      const { target, detail } = event;
      const control = target instanceof Element ? target.closest<HTMLElement>("button, a") : null;
      // After the first half of a double-click, another button can be under the pointer, such as the
      // same one of the next entry. The user hasn't meant to press it.
      const isSecondHalf = detail > 1 && lastClick !== undefined && isSamePlace(event, lastClick);
      if (isSecondHalf && control && control !== pressed) {
        event.preventDefault();
        event.stopImmediatePropagation();
        // A third click is meant: the user clears a list by clicking quickly.
        lastClick = undefined;
      } else {
        pressed = control;
        // Clicks by script have no place, such as those that fill in the form of a dialog.
        if (detail > 0) lastClick = event;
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
