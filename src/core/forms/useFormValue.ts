import { useState } from "react";
import { useForm } from "./FormContext";

/**
 * A value of the form that no field of the browser holds, such as a list that grows by buttons. It
 * is kept, asked for and filled in again as what is typed is. Its label tells it from the others
 * where someone else has changed it meanwhile.
 */
export function useFormValue<T>(name: string, start: T, label = ""): [T, (value: T) => void] {
  const { input } = useForm();
  const [value, setValue] = useState<T>(() => {
    const kept = input.openList(name, label, JSON.stringify(start), fill);
    return kept === undefined ? start : JSON.parse(kept);
  });

  function fill(text: string): void {
    input.change(name, text);
    setValue(JSON.parse(text));
  }

  return [
    value,
    (next) => {
      input.change(name, JSON.stringify(next));
      setValue(next);
    },
  ];
}
