import { memo } from "react";
import { Field } from "../../core/forms/Field";
import type { PrefillSource, TemplateField } from "../library/DocumentTemplate";
import { templateFieldMaxLength } from "../templateRules";

interface TemplateFieldInputProps {
  field: TemplateField;
  value: string;
  /** Whether the field was empty when the user tried to send the document. */
  hasError: boolean;
  onValue: (key: string, value: string) => void;
}

const controls = {
  text: {},
  textarea: { rows: 4 },
  date: { type: "date" },
  number: { type: "number", step: "any", inputMode: "decimal" },
} as const;

/** The lists of names that `TemplateSuggestions` renders. */
const datalistIds: Partial<Record<PrefillSource, string>> = {
  studentName: "doc-students",
  className: "doc-classes",
};

/** Memoised, so that typing in one field does not render all the others. */
export const TemplateFieldInput = memo(function TemplateFieldInput(props: TemplateFieldInputProps) {
  const { field, value, hasError, onValue } = props;
  const { key, label, type, required, prefill, hint, options = [] } = field;
  return (
    <Field
      id={`doc-field-${key}`}
      name={key}
      label={label}
      hint={hint}
      required={required}
      problem={hasError ? "Uzupełnij to pole." : undefined}
      value={value}
      onValue={(value) => onValue(key, value)}
      {...(type === "select"
        ? { choices: [{ value: "", label: "Wybierz…" }, ...options] }
        : { maxLength: templateFieldMaxLength(field), ...controls[type] })}
      list={type === "text" && prefill ? datalistIds[prefill] : undefined}
    />
  );
});
