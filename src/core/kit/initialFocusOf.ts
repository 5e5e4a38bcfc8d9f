const fields = "input:not([type=hidden], [type=file]), select, textarea";

/**
 * The element to focus when a dialog opens: the one marked `data-start`, the first empty field in
 * view, the first field, or the dialog itself. Never a button that closes it, since the next Enter
 * would press it.
 */
export function initialFocusOf(dialog: HTMLDialogElement): HTMLElement {
  const named = dialog.querySelector<HTMLElement>("[data-start]");
  // If the marked element can't take focus, its first field does.
  const takesFocus = named?.matches(`[tabindex], button, ${fields}`);
  const chosen = takesFocus ? named : named?.querySelector<HTMLElement>(fields);
  if (chosen) return chosen;
  const open = [...dialog.querySelectorAll<HTMLInputElement>(fields)].filter(
    (field) => !field.matches(":disabled, [readonly]") && field.checkVisibility(),
  );
  const { bottom } = dialog.getBoundingClientRect();
  // An empty field further down, such as the reason for a change, is not the first one to fill in.
  const isInSight = (field: Element) => field.getBoundingClientRect().bottom < bottom - 80;
  return open.find((field) => isEmpty(field) && isInSight(field)) ?? open[0] ?? dialog;
}

const isEmpty = (field: HTMLInputElement) =>
  !["checkbox", "radio", "search"].includes(field.type) && field.value === "";
