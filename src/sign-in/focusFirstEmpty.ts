/**
 * A form's ref: puts the cursor where typing begins, unless the user is elsewhere already. A phone's
 * keyboard would cover the page, so there only a field that is the last one missing takes it.
 */
export function focusFirstEmpty(form: HTMLFormElement | null): void {
  if (!form || document.activeElement !== document.body) return;
  const empty = [...form.querySelectorAll("input")].filter((input) => !input.value);
  if (empty.length === 1 || matchMedia("(pointer: fine)").matches) empty[0]?.focus();
}
