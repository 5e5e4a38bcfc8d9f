import { useState } from "react";
import { useForm } from "./FormContext";

/**
 * A value of the form that no field of the browser holds, such as a list that grows by buttons. It
 * is kept, asked for and filled in again as what is typed is.
 */
export function useFormValue<T>(name: string, start: T): [T, (value: T) => void] {
  const { input } = useForm();
  const [value, setValue] = useState<T>(() => {
    const kept = input.value(name);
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
