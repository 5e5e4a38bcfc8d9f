import { useLayoutEffect } from "react";
import { isTextField } from "../kit/isWriting";

/** How long the end of a text may take, in milliseconds. */
const LONGEST_PAUSE = 2000;

/**
 * Text that is typed into a locked form is lost. If the user types on after that, this ignores the
 * rest, up to the next Enter, Tab or shortcut, press or pause. Otherwise the space in "Klara Sójka"
 * could press the button that opens the next form, and "Sójka" would select another pupil there.
 */
export function useIgnoreLateKeys(isLocked: boolean): void {
  // Not `useEffect`: the next key may come right after the dialog has closed.
  useLayoutEffect(() => {
    if (!isLocked) return;
    let isOver = false;
    let isTextLost = false;
    let lastLetter: number | undefined;

    function handleKey(event: KeyboardEvent): void {
      const { key, ctrlKey, metaKey, altKey, timeStamp, target } = event;
      // Polish letters are typed with Alt, which Windows reports as Ctrl and Alt.
      const isText = key.length === 1 && !metaKey && (!ctrlKey || altKey);
      // After a shortcut such as Ctrl+K, the user types into another field.
      const isShortcut = key.length === 1 && !isText;
      // If only Enter was pressed, no text was lost. Text in a field is then a correction.
      const isNewText = !isTextLost && target instanceof Element && isTextField(target);
      const endsText = isShortcut || isNewText || /^(Enter|Tab|Escape|Arrow)/.test(key);
      if (!isOver) {
        isTextLost ||= isText;
        if (isText || key === "Enter") lastLetter = timeStamp;
      } else if (endsText || timeStamp - (lastLetter ?? 0) > LONGEST_PAUSE) {
        stop();
      } else if (isText) {
        // Repeated presses of Space are deliberate, and soon work again.
        if (key !== " ") lastLetter = timeStamp;
        event.preventDefault();
        event.stopPropagation();
      }
    }
    function stop(): void {
      removeEventListener("keydown", handleKey, true);
      removeEventListener("pointerdown", stop, true);
    }
    addEventListener("keydown", handleKey, true);

    return () => {
      isOver = true;
      if (lastLetter === undefined) stop();
      else addEventListener("pointerdown", stop, true);
    };
  }, [isLocked]);
}
