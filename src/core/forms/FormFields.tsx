import type { ReactNode } from "react";
import { useForm } from "./FormContext";

interface FormFieldsProps {
  /** For a special layout. */
  className?: string;
  children: ReactNode;
}

/**
 * The inputs of a form, in two columns where there is space. They are locked while the form is
 * being sent. If the response is lost, some forms stay locked until the outcome is known.
 */
export function FormFields({ className = "", children }: FormFieldsProps) {
  const { write } = useForm();
  return (
    <fieldset className={`form-fields ${className}`.trim()} disabled={write.busy || write.pending}>
      {children}
    </fieldset>
  );
}
