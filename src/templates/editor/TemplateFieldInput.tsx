import { Field } from "../../core/forms/Field";
import type { TemplateField } from "../library/DocumentTemplate";
import { templateFieldMaxLength } from "../templateRules";

interface TemplateFieldInputProps {
  field: TemplateField;
  value: string;
  /** It has to be filled in before the document can be sent. */
  isMissing: boolean;
  onValue: (value: string) => void;
}

const suggestions: Partial<Record<string, string>> = {
  studentName: "doc-students",
  className: "doc-classes",
};

export function TemplateFieldInput({ field, value, isMissing, onValue }: TemplateFieldInputProps) {
  const { key, label, type, required, prefill = "", hint, options = [] } = field;
  return (
    <Field
      id={`doc-field-${key}`}
      name={key}
      label={label}
      hint={hint}
      required={required}
      problem={isMissing ? "Uzupełnij to pole." : undefined}
      value={value}
      onValue={onValue}
      maxLength={templateFieldMaxLength(field)}
      {...(type === "textarea"
        ? { rows: 4 }
        : type === "select"
          ? { choices: [{ value: "", label: "Wybierz…" }, ...options] }
          : type === "number"
            ? { type, step: "any", inputMode: "decimal" }
            : { type, list: type === "text" ? suggestions[prefill] : undefined })}
    />
  );
}
