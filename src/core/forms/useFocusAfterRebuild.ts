import { type RefObject, useLayoutEffect } from "react";

/** Where focus was in the removed form. */
interface LostFocus {
  draftKey: string;
  /** The control, counted from the form's end. */
  indexFromEnd: number;
  isSubmitButton: boolean;
  selection: Selection;
}

/**
 * Where the selected text starts and ends; both are the cursor's position if none is selected.
 * Empty for controls without text. Null where browsers report no cursor, as in number fields.
 */
type Selection = [start?: number | null, end?: number | null];

let lostFocus: LostFocus | undefined;

const isSubmitButton = (control: Element | null) =>
  control instanceof HTMLButtonElement && control.type === "submit";

const hasText = (control: Element | null) =>
  control instanceof HTMLInputElement || control instanceof HTMLTextAreaElement;

/** Restores focus and cursor after React has replaced a form, for example after a save. */
export function useFocusAfterRebuild(
  form: RefObject<HTMLFormElement | null>,
  draftKey: string,
  lastFocused: RefObject<EventTarget | undefined>,
): void {
  useLayoutEffect(() => {
    const controls = () => [...(form.current?.elements ?? [])];
    const same =
      lostFocus?.draftKey === draftKey ? controls().at(-lostFocus.indexFromEnd) : undefined;
    // If the control is gone, the submit button can be in its place. It must not get focus: the next
    // Space or Enter would send the form.
    const isSame = lostFocus?.isSubmitButton === isSubmitButton(same ?? null);
    if (same instanceof HTMLElement && isSame) {
      same.focus({ preventScroll: true });
      const [start, end] = lostFocus?.selection ?? [];
      // Filling in the unsent text moves the cursor to its end.
      if (hasText(same) && typeof start === "number") {
        queueMicrotask(() => same.setSelectionRange(start, end ?? start));
      }
    }
    return () => {
      const elements: (Element | null)[] = controls();
      const { activeElement } = document;
      const { current: last } = lastFocused;
      // A write disables the focused control. It would get focus back when the write ends, which can be
      // at the same moment.
      const isLocked = last instanceof HTMLElement && last.matches(":disabled");
      const focused = isLocked && activeElement === document.body ? last : activeElement;
      const index = elements.indexOf(focused);
      if (index < 0) return;
      const selection: Selection = hasText(focused)
        ? [focused.selectionStart, focused.selectionEnd]
        : [];
      lostFocus = {
        draftKey,
        indexFromEnd: elements.length - index,
        isSubmitButton: isSubmitButton(focused),
        selection,
      };
      // A form that opens later must not get this focus.
      queueMicrotask(() => {
        lostFocus = undefined;
      });
    };
  }, [form, draftKey, lastFocused]);
}
