import type { Ref } from "react";
import { Icon } from "../../core/kit/Icon";
import type { DocumentTemplate, TemplateField } from "../library/DocumentTemplate";
import type { TemplateValues } from "../markup/placeholders";
import { TemplateFieldInput } from "./TemplateFieldInput";
import { TemplateSuggestions } from "./TemplateSuggestions";
import "./DocumentTemplateForm.css";

interface DocumentTemplateFormProps {
  template: DocumentTemplate;
  values: TemplateValues;
  /** The keys of the required fields that are empty. */
  missing: readonly string[];
  /** The fields that were empty when the user tried to send the document. */
  fieldsWithError: readonly TemplateField[];
  /** Must be the same function at every render, or all fields render again. */
  onValue: (key: string, value: string) => void;
  onGoToMissing: () => void;
  onClear: () => void;
  ref: Ref<HTMLFormElement>;
}

export function DocumentTemplateForm(props: DocumentTemplateFormProps) {
  const { template, values, missing, fieldsWithError, onValue, onGoToMissing, onClear, ref } =
    props;
  return (
    <form
      ref={ref}
      className="template-form"
      aria-label="Pola dokumentu"
      noValidate
      // Otherwise the browser would suggest one person's data to the next.
      autoComplete="off"
      onSubmit={(event) => event.preventDefault()}
    >
      <h2>Uzupełnij dane</h2>
      <p className="muted">
        Pola oznaczone gwiazdką są wymagane. Puste pola zostaną wydrukowane jako miejsca do
        wypełnienia odręcznego. Dane nie są nigdzie zapisywane.
      </p>
      {template.fields.length ? (
        <div className="template-fields">
          {template.fields.map((field) => (
            <TemplateFieldInput
              key={field.key}
              field={field}
              value={values[field.key] ?? ""}
              hasError={fieldsWithError.includes(field)}
              onValue={onValue}
            />
          ))}
        </div>
      ) : (
        <p>Ten wzór nie ma pól do uzupełnienia.</p>
      )}
      <TemplateSuggestions />
      {missing.length > 0 && (
        <div className="note">
          <Icon name="AlertCircle" />
          <p>
            {`Do uzupełnienia: ${missing.length} ${missing.length === 1 ? "pole wymagane" : "pól wymaganych"}. `}
            <button type="button" className="button text" onClick={onGoToMissing}>
              Przejdź do pierwszego
            </button>
          </p>
        </div>
      )}
      <button type="button" className="button text" onClick={onClear}>
        Wyczyść formularz
      </button>
    </form>
  );
}
