import { isFirefox } from "./isFirefox";
import { isSamePlace } from "./isSamePlace";

let pressed: HTMLElement | null = null;
/** The place of the last click, unless it was ignored. */
let lastClick: Pick<MouseEvent, "clientX" | "clientY"> | undefined;

// untranslated: selectors.
const controls = "button, a, label, input, select, textarea, [role=button], [role=option]";

/** The control under the pointer. A label stands for its field, since the browser clicks that, too. */
function controlAt({ target }: Event): HTMLElement | null {
  const control = target instanceof Element ? target.closest<HTMLElement>(controls) : null;
  return control instanceof HTMLLabelElement ? (control.control ?? control) : control;
}

const isSecondHalf = (event: MouseEvent) =>
  event.detail > 1 && lastClick !== undefined && isSamePlace(event, lastClick);

/**
 * Firefox ignores a press on a label if the mouse moves by 3 pixels meanwhile, since it could select
 * the label's text. Then a pupil's new answer would not be chosen.
 */
const mayFirefoxIgnore = ({ target }: Event, control: HTMLElement | null) =>
  control !== target &&
  control?.matches("[type=checkbox], [type=radio], [type=file]") &&
  isFirefox();

if (typeof document !== "undefined") {
  // The second half of a double-click must not move focus, either: the next Space or Enter would
  // press the button that is now under the pointer, and typing would miss the field of a new dialog.
  document.addEventListener(
    "mousedown",
    (event) => {
      const control = controlAt(event);
      const isIgnored = isSecondHalf(event) && control !== pressed;
      if (isIgnored || mayFirefoxIgnore(event, control)) event.preventDefault();
    },
    true,
  );
  document.addEventListener(
    "click",
    (event) => {
      const control = controlAt(event);
      // After the first half of a double-click, another button can be under the pointer, such as the
      // same one of the next entry. The user hasn't meant to press it.
      if (isSecondHalf(event) && control && control !== pressed) {
        event.preventDefault();
        event.stopImmediatePropagation();
        // A third click is meant: the user clears a list by clicking quickly.
        if (pressed && !pressed.isConnected) lastClick = undefined;
      } else if (control || !isSecondHalf(event)) {
        pressed = control;
        // Clicks by script have no place, such as those that fill in the form of a dialog.
        if (event.detail > 0) lastClick = event;
      }
    },
    true,
  );
  // After scrolling, another control is meant to be under the pointer. The few pixels that a finger
  // on the wheel scrolls during a double-click don't count.
  document.addEventListener(
    "wheel",
    ({ deltaX, deltaY }) => {
      if (!lastClick) return;
      const { clientX, clientY } = lastClick;
      lastClick = { clientX: clientX - deltaX, clientY: clientY - deltaY };
    },
    { capture: true, passive: true },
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
