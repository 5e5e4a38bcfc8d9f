import { fieldNamed } from "./fieldValue";

/** Reads a form's values by field name. */
export interface FormReader {
  text: (name: string) => string;
  /** NaN if the field is empty. */
  number: (name: string) => number;
  checked: (name: string) => boolean;
  /** The selected file, if any. */
  file: (name: string) => File | undefined;
}

export function formReader(form: HTMLFormElement): FormReader {
  const input = (name: string) => {
    const found = fieldNamed(form, name);
    return found instanceof HTMLInputElement ? found : undefined;
  };
  return {
    text: (name) => fieldNamed(form, name)?.value ?? "",
    number: (name) => input(name)?.valueAsNumber ?? Number.NaN,
    checked: (name) => input(name)?.checked ?? false,
    file: (name) => input(name)?.files?.[0],
  };
}
