const fields = "input:not([type=hidden], [type=file]), select, textarea";

/**
 * Where the user starts in a dialog that has just opened: what it names itself, the first field that
 * waits for input, else the dialog as a whole. A button that closes it is never the start, since the
 * next Enter would press it.
 */
export function startOfDialog(dialog: HTMLDialogElement): HTMLElement {
  const named = dialog.querySelector<HTMLElement>("[data-start]");
  // What can't take the keyboard itself stands for the first field inside.
  const takesFocus = named?.matches(`[tabindex], button, ${fields}`);
  const chosen = takesFocus ? named : named?.querySelector<HTMLElement>(fields);
  if (chosen) return chosen;
  const open = [...dialog.querySelectorAll<HTMLInputElement>(fields)].filter(
    (field) => !field.matches(":disabled, [readonly]") && field.checkVisibility(),
  );
  const { bottom } = dialog.getBoundingClientRect();
  // An empty field further down, such as the reason of a change, is not where an edit begins.
  const isInSight = (field: Element) => field.getBoundingClientRect().bottom < bottom - 80;
  return open.find((field) => waitsForInput(field) && isInSight(field)) ?? open[0] ?? dialog;
}

const waitsForInput = (field: HTMLInputElement) =>
  !["checkbox", "radio", "search"].includes(field.type) && field.value === "";
