export type BrowserField = HTMLInputElement | HTMLSelectElement | HTMLTextAreaElement;

export const isField = (target: unknown): target is BrowserField =>
  target instanceof HTMLInputElement ||
  target instanceof HTMLSelectElement ||
  target instanceof HTMLTextAreaElement;

/** Passwords, keys and files: their values must never be kept anywhere else. */
export const secretFields = "[type=password], [type=file], [data-secret]";

/** Whether the user has entered a secret, which only its field holds. */
export const holdsSecret = (container: Element): boolean =>
  [...container.querySelectorAll(secretFields)].some(
    // A browser fills in the current password by itself.
    (field) => isField(field) && field.value !== "" && field.autocomplete !== "current-password",
  );

/** Whether the form may keep the field's value, to restore it later. */
export const mayBeKept = (target: unknown): target is BrowserField =>
  isField(target) && !target.matches(secretFields);

/** The field with this name; for radio buttons, all of them. */
export function fieldNamed(
  form: HTMLFormElement,
  name: string,
): BrowserField | RadioNodeList | undefined {
  const found = form.elements.namedItem(name);
  return isField(found) || found instanceof RadioNodeList ? found : undefined;
}

/** The value of the field with this name; undefined if there is none. */
export function fieldValue(form: HTMLFormElement, name: string): string | undefined {
  const field = fieldNamed(form, name);
  if (isCheckbox(field)) return String(field.checked);
  // When code sets an address, the browser removes the spaces around it; when the user types it, they
  // stay. Without them, both values are the same.
  return isAddress(field) ? field.value.trim() : field?.value;
}

/** Fills a field as if the user did, if it exists and offers the value. */
export function fillField(form: HTMLFormElement, name: string, value: string): void {
  if (fieldValue(form, name) === value) return;
  const field = fieldNamed(form, name);
  if (field instanceof RadioNodeList) {
    const choice = [...field].find(
      (node) => node instanceof HTMLInputElement && node.value === value,
    );
    if (choice instanceof HTMLInputElement) press(choice);
  } else if (isCheckbox(field)) {
    press(field);
  } else if (field && offers(field, value)) {
    // React ignores a change made through its own wrapper of `value`.
    const property = Object.getOwnPropertyDescriptor(Object.getPrototypeOf(field), "value");
    property?.set?.call(field, value);
    field.dispatchEvent(new Event("input", { bubbles: true }));
    field.dispatchEvent(new Event("change", { bubbles: true }));
  } else if (field instanceof HTMLSelectElement && /^class(Id)?$/.test(field.name)) {
    // The class for which the text was written is gone. It must not reach another one by itself.
    field.selectedIndex = -1;
  }
}

/** Presses a checkbox or radio button, even in a form that is locked. */
function press(field: HTMLInputElement): void {
  const lock = field.closest<HTMLFieldSetElement>("fieldset:disabled");
  if (lock) lock.disabled = false;
  field.click();
  if (lock) lock.disabled = true;
}

/** Setting a value that a select doesn't offer would clear it. */
const offers = (field: BrowserField, value: string) =>
  !(field instanceof HTMLSelectElement) ||
  [...field.options].some((option) => option.value === value);

const isCheckbox = (field: unknown): field is HTMLInputElement =>
  field instanceof HTMLInputElement && field.type === "checkbox";

const isAddress = (field: unknown): field is HTMLInputElement =>
  field instanceof HTMLInputElement && (field.type === "email" || field.type === "url");
