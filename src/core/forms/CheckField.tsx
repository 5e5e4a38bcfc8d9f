import { type ReactNode, useContext, useId } from "react";
import { FieldError } from "./FieldError";
import { FormContext } from "./FormContext";
import "./CheckField.css";

export interface CheckFieldProps {
  label: ReactNode;
  id?: string;
  name?: string;
  checked?: boolean;
  defaultChecked?: boolean;
  onChecked?: (checked: boolean) => void;
  required?: boolean;
  disabled?: boolean;
  /** Pass "" to keep it out of the form around it. */
  form?: string;
  className?: string;
}

/** A checkbox that can be pressed on its whole line. */
export function CheckField(props: CheckFieldProps) {
  const { label, onChecked, className = "check-field", ...input } = props;
  const ownId = useId();
  const id = input.id ?? ownId;
  const error = useContext(FormContext)?.marked.get(input.name ?? id);
  return (
    <label className={className}>
      <input
        {...input}
        id={id}
        type="checkbox"
        aria-invalid={error !== undefined || undefined}
        aria-describedby={error && `${id}-error`}
        onChange={onChecked && ((event) => onChecked(event.target.checked))}
      />
      <span>
        {label}
        {error && <FieldError id={`${id}-error`}>{error}</FieldError>}
      </span>
    </label>
  );
}
