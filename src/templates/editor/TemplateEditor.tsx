import { useCallback, useDeferredValue, useEffect, useMemo, useRef, useState } from "react";
import { flushSync } from "react-dom";
import { unsentWork } from "../../core/api/unsentWork";
import { DocumentSheet } from "../../core/documents/DocumentSheet";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { useAction } from "../../core/loading/useAction";
import { useSchool } from "../../core/school/SchoolContext";
import { useToday } from "../../core/time/useToday";
import { useUiText } from "../../core/translation/useUiText";
import { confirmLeave } from "../../core/unsaved/leaving";
import { useKeptState } from "../../core/unsaved/useKeptState";
import { useLatest } from "../../core/useLatest";
import type { DocumentTemplate } from "../library/DocumentTemplate";
import { missingRequiredFields, type TemplateValues } from "../markup/placeholders";
import { renderTemplateSheet } from "../markup/renderTemplateDocument";
import { DocumentTemplateForm } from "./DocumentTemplateForm";
import { LegalSources } from "./LegalSources";
import { openingValues, valuesForPupil } from "./prefill";
import { TemplateActions } from "./TemplateActions";
import { TemplateHead } from "./TemplateHead";
import "./TemplateEditor.css";

interface TemplateEditorProps {
  template: DocumentTemplate;
  onBack: () => void;
}

interface FilledForm {
  values: TemplateValues;
  /** The values that the user has already printed or saved; until then, the initial ones. */
  saved: TemplateValues;
}

const isUnchanged = ({ values, saved }: FilledForm) =>
  Object.keys(values).every((key) => values[key] === saved[key]);

/** Only kept in memory: the form promises that the data is not stored anywhere. */
const filledForms = unsentWork<FilledForm>({ isUnsent: (filled) => !isUnchanged(filled) });

/** One document: its form, and beside it a preview of the printed sheet. */
export function TemplateEditor({ template, onBack }: TemplateEditorProps) {
  const { b } = useSchool();
  const uiText = useUiText();
  // Kept in state, since later changes of school data must not change an open form.
  const [start, setStart] = useState(() => openingValues(template, b));
  const [filled, setFilled] = useKeptState(filledForms, template.id, {
    whenLeft: (filled) => (isUnchanged(filled) ? "unchanged" : "changed"),
  });
  const today = useToday();
  const [startDay, setStartDay] = useState(today);
  // A form that is still open on another day must not start with the old date.
  if (startDay !== today) {
    setStartDay(today);
    setStart(openingValues(template, b));
  }
  /** The keys of the fields that were empty when the user tried to send the document. */
  const [keysWithError, setKeysWithError] = useState<readonly string[]>([]);
  const action = useAction();
  const form = useRef<HTMLFormElement>(null);

  const values = filled?.values ?? start;
  const missing = missingRequiredFields(template, values);
  const fieldsWithError = template.fields.filter(
    ({ key }) => keysWithError.includes(key) && missing.includes(key),
  );
  const shown = useDeferredValue(values);
  const sheet = useMemo(() => renderTemplateSheet(template, shown), [template, shown]);

  const latest = useLatest({ b, start, filled, values, setFilled });
  const changeField = useCallback(
    (key: string, value: string) => {
      const { b, start, filled, values, setFilled } = latest.current;
      const changed =
        key === "uczen" ? valuesForPupil(b, start, values, value) : { ...values, [key]: value };
      setFilled({ saved: start, ...filled, values: changed });
    },
    [latest],
  );

  // The next document starts without the data of a saved one.
  useEffect(
    () => () => {
      const { filled } = latest.current;
      if (filled && isUnchanged(filled)) filledForms.drop(b.user.id, template.id);
    },
    [b.user.id, template.id, latest],
  );

  function goToMissing() {
    const field = form.current?.elements.namedItem(missing[0] ?? "");
    if (field instanceof HTMLElement) field.focus();
  }

  function showError(error: string) {
    setKeysWithError([]);
    action.showError(error);
  }

  function checkForm(): boolean {
    setKeysWithError(missing);
    goToMissing();
    return !missing.length;
  }

  /** When the user leaves, only later changes count as unsaved. */
  function markSaved(saved: TemplateValues) {
    const { filled, setFilled } = latest.current;
    if (filled) setFilled({ ...filled, saved });
  }

  async function clear() {
    if (!(await confirmLeave())) return;
    setFilled(undefined);
    setStart(openingValues(template, b));
    showError("");
  }

  return (
    <div className="template-editor">
      <TemplateHead template={template} onBack={onBack} />
      <DocumentTemplateForm
        ref={form}
        template={template}
        values={values}
        missing={missing}
        fieldsWithError={fieldsWithError}
        onValue={changeField}
        onGoToMissing={goToMissing}
        onClear={clear}
      />
      <div className="template-preview">
        <TemplateActions
          template={template}
          values={values}
          shown={shown}
          saving={action}
          showError={showError}
          checkForm={checkForm}
          onSaved={markSaved}
          // Clear the form first, so that leaving the page asks no question about unsaved input.
          onMessageStart={() => flushSync(() => setFilled(undefined))}
        />
        <ErrorNotice
          error={
            fieldsWithError.length
              ? `Uzupełnij wymagane pola przed wysłaniem: ${fieldsWithError.map(({ label }) => uiText(label)).join(", ")}.`
              : action.error
          }
        />
        <DocumentSheet label="Podgląd dokumentu" content={sheet} />
        {template.legal && <LegalSources legal={template.legal} />}
      </div>
    </div>
  );
}
