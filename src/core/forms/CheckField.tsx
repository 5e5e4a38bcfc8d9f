import { useContext, useId } from "react";
import { FieldError } from "./FieldError";
import { FormContext } from "./FormContext";
import "./CheckField.css";

interface CheckFieldProps {
  label: string;
  name?: string;
  checked?: boolean;
  defaultChecked?: boolean;
  onChecked?: (checked: boolean) => void;
  required?: boolean;
  disabled?: boolean;
  /** Empty where it is no part of what the form around it sends. */
  form?: string;
}

/** A yes/no field whose whole line can be pressed. */
export function CheckField({ label, onChecked, ...input }: CheckFieldProps) {
  const id = useId();
  const refusal = useContext(FormContext)?.marked.get(input.name ?? id);
  return (
    <label className="check-field">
      <input
        {...input}
        id={id}
        aria-invalid={refusal !== undefined || undefined}
        type="checkbox"
        onChange={onChecked && ((event) => onChecked(event.target.checked))}
      />
      <span>
        {label}
        {refusal && <FieldError>{refusal}</FieldError>}
      </span>
    </label>
  );
}
