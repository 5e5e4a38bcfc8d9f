import { type ReactNode, useContext, useId } from "react";
import { FieldError } from "./FieldError";
import { FormContext } from "./FormContext";
import "./ConsentField.css";

interface ConsentFieldProps {
  id?: string;
  name?: string;
  required?: boolean;
  checked?: boolean;
  onChecked?: (checked: boolean) => void;
  /** A whole sentence, with links to what is agreed to. */
  children: ReactNode;
}

/** What its user agrees to, in the small print that such sentences need. */
export function ConsentField({ children, onChecked, ...input }: ConsentFieldProps) {
  const ownId = useId();
  const id = input.id ?? ownId;
  const refusal = useContext(FormContext)?.marked.get(input.name ?? id);
  return (
    <label className="consent-field">
      <input
        {...input}
        id={id}
        type="checkbox"
        aria-invalid={refusal !== undefined || undefined}
        aria-describedby={refusal && `${id}-error`}
        onChange={onChecked && ((event) => onChecked(event.target.checked))}
      />
      <span>
        {children}
        {refusal && <FieldError id={`${id}-error`}>{refusal}</FieldError>}
      </span>
    </label>
  );
}
