import { useState } from "react";
import { useForm } from "./FormContext";

/**
 * A form value that no input element holds, such as a list of questions. It is kept and restored
 * like typed text. If someone else has changed it, too, the form shows the conflict with this
 * label.
 */
export function useFormValue<T>(name: string, start: T, label = ""): [T, (value: T) => void] {
  const { input } = useForm();
  const [value, setValue] = useState<T>(() => {
    const show = (text: string) => setValue(JSON.parse(text));
    const kept = input.openValue(name, label, JSON.stringify(start), show);
    return kept === undefined ? start : JSON.parse(kept);
  });

  return [
    value,
    (next) => {
      input.change(name, JSON.stringify(next));
      setValue(next);
    },
  ];
}
