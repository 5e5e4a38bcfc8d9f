/**
 * A form's ref that focuses its first empty field, unless something else has focus. On a phone the
 * keyboard would cover the page, so there it does so only if a single field is empty.
 */
export function focusFirstEmpty(form: HTMLFormElement | null): void {
  if (!form || document.activeElement !== document.body) return;
  const empty = [...form.querySelectorAll("input")].filter((input) => !input.value);
  if (empty.length === 1 || matchMedia("(pointer: fine)").matches) empty[0]?.focus();
}
