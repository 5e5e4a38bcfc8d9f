/**
 * On a phone and in a very low window the open panel covers the page. The height is in pixels: with
 * larger text on a laptop, the panel has enough room beside the page.
 */
export const coversPage = () => matchMedia("(width < 40rem), (height < 416px)").matches;

/**
 * After pressing a button, or when the assistant asks something, the user may simply go on writing.
 * Moves the focus to the field before the browser enters the letter. A space stays with the button,
 * since it presses it.
 */
export function returnToField(event: KeyboardEvent, field: HTMLElement): void {
  const { key, target, ctrlKey, metaKey, altKey } = event;
  // Some keyboards report Ctrl and Alt for letters such as "ą".
  const isShortcut = (ctrlKey || metaKey) && !altKey;
  const isLetter = key.length === 1 && key !== " ";
  const isControl = target instanceof Element && target.matches("input, select, textarea");
  if (!isControl && isLetter && !isShortcut) field.focus();
}

/** Moves the focus from the last control in `panel` to the first one, and back. */
export function keepTabInside(event: KeyboardEvent, panel: HTMLElement): void {
  if (event.key !== "Tab") return;
  const controls = [
    ...panel.querySelectorAll<HTMLElement>("button, input, select, textarea, [tabindex]"),
  ].filter((control) => !control.matches(":disabled") && control.offsetWidth > 0);
  const ends = [controls.at(-1), controls[0]];
  const [from, to] = event.shiftKey ? ends.reverse() : ends;
  if (event.target !== from) return;
  event.preventDefault();
  to?.focus();
}
