import type { ReactNode } from "react";
import { useForm } from "./FormContext";

interface FormFieldsProps {
  /** For what is special about their look. */
  className?: string;
  children: ReactNode;
}

/** The inputs of a form, two beside each other where there is room; locked during a write. */
export function FormFields({ className = "", children }: FormFieldsProps) {
  const { write } = useForm();
  return (
    <fieldset className={`form-fields ${className}`.trim()} disabled={write.busy || write.pending}>
      {children}
    </fieldset>
  );
}
