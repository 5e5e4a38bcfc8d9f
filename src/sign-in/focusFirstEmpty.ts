/**
 * Pass this as a form's `ref` to focus the first empty field, unless something else has focus. On a
 * phone, the keyboard would cover the page, so a field only gets focus if it is the only empty one.
 */
export function focusFirstEmpty(form: HTMLFormElement | null): void {
  if (!form || document.activeElement !== document.body) return;
  const empty = [...form.querySelectorAll("input")].filter((input) => !input.value);
  if (empty.length === 1 || matchMedia("(pointer: fine)").matches) empty[0]?.focus();
}
