/** Reads what a form holds, by the names of its fields. */
export interface FormReader {
  text: (name: string) => string;
  /** Not a number when the field is empty. */
  number: (name: string) => number;
  checked: (name: string) => boolean;
}

export function formReader(form: HTMLFormElement): FormReader {
  const field = (name: string) => {
    const found = form.elements.namedItem(name);
    const isField =
      found instanceof HTMLInputElement ||
      found instanceof HTMLSelectElement ||
      found instanceof HTMLTextAreaElement ||
      found instanceof RadioNodeList;
    return isField ? found : undefined;
  };
  const input = (name: string) => {
    const found = field(name);
    return found instanceof HTMLInputElement ? found : undefined;
  };
  return {
    text: (name) => field(name)?.value ?? "",
    number: (name) => input(name)?.valueAsNumber ?? Number.NaN,
    checked: (name) => input(name)?.checked ?? false,
  };
}
