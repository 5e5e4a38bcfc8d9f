import type { ReactNode } from "react";
import { useForm } from "./FormContext";

/** The inputs of a form, two beside each other where there is room; locked during a write. */
export function FormFields({ children }: { children: ReactNode }) {
  const { write } = useForm();
  return (
    <fieldset className="form-fields" disabled={write.busy || write.pending}>
      {children}
    </fieldset>
  );
}
