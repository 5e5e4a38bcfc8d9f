const fields = "input:not([type=hidden], [type=file]), select, textarea";

/**
 * The element to focus when a dialog opens: the one marked `data-initial-focus`, the first empty
 * field in view, the first field, or the dialog itself. Without a mark it is never a button, since
 * the next Enter would press that.
 */
export function initialFocusOf(dialog: HTMLDialogElement): HTMLElement {
  const marked = dialog.querySelector<HTMLElement>("[data-initial-focus]");
  // If the marked element can't take focus, its first field does.
  const takesFocus = marked?.matches(`[tabindex], button, ${fields}`);
  const chosen = takesFocus ? marked : marked?.querySelector<HTMLElement>(fields);
  if (chosen) return chosen;
  const editable = [...dialog.querySelectorAll<HTMLInputElement>(fields)].filter(
    (field) => !field.matches(":disabled, [readonly]") && field.checkVisibility(),
  );
  const { bottom } = dialog.getBoundingClientRect();
  // An empty field further down, such as the reason for a change, is not the first one to fill in.
  // The lowest 80 pixels may be covered by the dialog's buttons.
  const isInView = (field: Element) => field.getBoundingClientRect().bottom < bottom - 80;
  return editable.find((field) => isEmpty(field) && isInView(field)) ?? editable[0] ?? dialog;
}

const isEmpty = (field: HTMLInputElement) =>
  !["checkbox", "radio", "search"].includes(field.type) && field.value === "";
