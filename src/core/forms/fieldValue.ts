export type BrowserField = HTMLInputElement | HTMLSelectElement | HTMLTextAreaElement;

export const isField = (target: unknown): target is BrowserField =>
  target instanceof HTMLInputElement ||
  target instanceof HTMLSelectElement ||
  target instanceof HTMLTextAreaElement;

/** What must stay nowhere but in its field: passwords, keys, and the files that hold them. */
export const secretFields = "[type=password], [type=file], [data-secret]";

/** Whether the user has entered a new secret, which nothing but its field holds. */
export const holdsSecret = (place: Element): boolean =>
  [...place.querySelectorAll(secretFields)].some(
    // A browser fills in the current password by itself.
    (field) => isField(field) && field.value !== "" && field.autocomplete !== "current-password",
  );

/** A field whose value may wait for its user. */
export const isKept = (target: unknown): target is BrowserField =>
  isField(target) && !target.matches(secretFields);

/** The field of a name, or all of them where it stands for one choice among several. */
export function fieldNamed(
  form: HTMLFormElement,
  name: string,
): BrowserField | RadioNodeList | undefined {
  const found = form.elements.namedItem(name);
  return isField(found) || found instanceof RadioNodeList ? found : undefined;
}

/** What the user has chosen or typed under a name of the form; nothing where no such field stands. */
export function fieldValue(form: HTMLFormElement, name: string): string | undefined {
  const field = fieldNamed(form, name);
  return isBox(field) ? String(field.checked) : field?.value;
}

/** Fills a field in as if the user did, where it stands and has the value to offer. */
export function fillField(form: HTMLFormElement, name: string, value: string): void {
  if (fieldValue(form, name) === value) return;
  const field = fieldNamed(form, name);
  if (field instanceof RadioNodeList) {
    const choice = [...field].find(
      (node) => node instanceof HTMLInputElement && node.value === value,
    );
    if (choice instanceof HTMLInputElement) choice.click();
  } else if (isBox(field)) {
    field.click();
  } else if (field && offers(field, value)) {
    // React takes a value that was set through its own copy of the property for no change.
    const own = Object.getOwnPropertyDescriptor(Object.getPrototypeOf(field), "value");
    own?.set?.call(field, value);
    field.dispatchEvent(new Event("input", { bubbles: true }));
    field.dispatchEvent(new Event("change", { bubbles: true }));
  }
}

/** A choice that lacks the value would lose the one it has. */
const offers = (field: BrowserField, value: string) =>
  !(field instanceof HTMLSelectElement) ||
  [...field.options].some((option) => option.value === value);

const isBox = (field: unknown): field is HTMLInputElement =>
  field instanceof HTMLInputElement && field.type === "checkbox";
