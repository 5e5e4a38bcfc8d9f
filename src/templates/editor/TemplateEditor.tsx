import { useCallback, useDeferredValue, useEffect, useMemo, useRef, useState } from "react";
import { flushSync } from "react-dom";
import { isSignedIn } from "../../core/api/tabUser";
import { unsentWork } from "../../core/api/unsentWork";
import { DocumentSheet } from "../../core/documents/DocumentSheet";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { useAction } from "../../core/loading/useAction";
import { useSchool } from "../../core/school/SchoolContext";
import { useUiText } from "../../core/translation/useUiText";
import { mayLeave } from "../../core/unsaved/leaving";
import { useKeptState } from "../../core/unsaved/useKeptState";
import type { DocumentTemplate } from "../library/DocumentTemplate";
import { missingRequiredFields, type TemplateValues } from "../markup/placeholders";
import { renderTemplateSheet } from "../markup/renderTemplateDocument";
import { LegalSources } from "./LegalSources";
import { openingValues } from "./prefill";
import { TemplateActions } from "./TemplateActions";
import { TemplateForm } from "./TemplateForm";
import { TemplateHead } from "./TemplateHead";
import "./TemplateEditor.css";

interface TemplateEditorProps {
  template: DocumentTemplate;
  onBack: () => void;
}

interface FilledForm {
  values: TemplateValues;
  /** The values that the user has already printed or saved. */
  saved?: TemplateValues;
}

const filledForms = unsentWork<FilledForm>({ storedAs: "documents" });
/** Confidential forms are kept in memory only, never on the device. */
const confidentialForms = unsentWork<FilledForm>();

/** One document: its form, and beside it a preview of the printed sheet. */
export function TemplateEditor({ template, onBack }: TemplateEditorProps) {
  const { b } = useSchool();
  const uiText = useUiText();
  const work = template.category === "specjalisci" ? confidentialForms : filledForms;
  // Computed only once: later changes of school data must not change an open form.
  const [start, setStart] = useState(() => openingValues(template, b));
  const isSafe = ({ values, saved = start }: FilledForm) => isSame(values, saved);
  const [filled, setFilled] = useKeptState(work, template.id, {
    whenLeft: (filled) => (isSafe(filled) ? "unchanged" : "changed"),
  });
  /** The keys of the fields that must be filled in before the document can be sent. */
  const [lacked, setLacked] = useState<readonly string[]>([]);
  const action = useAction();
  const form = useRef<HTMLFormElement>(null);

  const values = filled?.values ?? start;
  const missing = missingRequiredFields(template, values);
  const lacking = template.fields.filter(
    ({ key }) => lacked.includes(key) && missing.includes(key),
  );
  const shown = useDeferredValue(values);
  const sheet = useMemo(() => renderTemplateSheet(template, shown), [template, shown]);

  const latest = useRef({ filled, values, setFilled, isSafe });
  latest.current = { filled, values, setFilled, isSafe };
  const changeField = useCallback((key: string, value: string) => {
    const { filled, values, setFilled } = latest.current;
    setFilled({ ...filled, values: { ...values, [key]: value } });
  }, []);

  // A saved document survives a reload and a new sign-in, but is removed when the user leaves, so
  // that the next letter starts without its data.
  useEffect(
    () => () => {
      const { filled, isSafe } = latest.current;
      if (filled && isSafe(filled) && isSignedIn()) work.drop(b.user.id, template.id);
    },
    [work, b.user.id, template.id],
  );

  function goToMissing() {
    const field = form.current?.elements.namedItem(missing[0] ?? "");
    if (field instanceof HTMLElement) field.focus();
  }

  function showError(error: string) {
    setLacked([]);
    action.showError(error);
  }

  function checkForm(): boolean {
    setLacked(missing);
    goToMissing();
    return !missing.length;
  }

  /** When the user leaves, only later changes count as unsaved. */
  const keptByUser = (saved: TemplateValues) =>
    latest.current.setFilled({ values: latest.current.values, saved });

  async function clear() {
    if (!(await mayLeave())) return;
    setFilled(undefined);
    setStart(openingValues(template, b));
    showError("");
  }

  return (
    <div className="template-editor">
      <TemplateHead template={template} onBack={onBack} />
      <TemplateForm
        ref={form}
        template={template}
        values={values}
        missing={missing}
        lacking={lacking}
        onValue={changeField}
        onMissing={goToMissing}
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
          onKept={keptByUser}
          // Clear the form first, so that leaving the page asks no question about unsaved input.
          onSent={() => flushSync(() => setFilled(undefined))}
        />
        <ErrorNotice
          error={
            lacking.length
              ? `Uzupełnij wymagane pola przed wysłaniem: ${lacking.map(({ label }) => uiText(label)).join(", ")}.`
              : action.error
          }
        />
        <DocumentSheet label="Podgląd dokumentu" content={sheet} />
        {template.legal && <LegalSources legal={template.legal} />}
      </div>
    </div>
  );
}

const isSame = (values: TemplateValues, others: TemplateValues) =>
  Object.keys(values).every((key) => values[key] === others[key]);
