import { useCallback, useDeferredValue, useMemo, useRef, useState } from "react";
import { flushSync } from "react-dom";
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

const typedValues = unsentWork<TemplateValues>({ storedAs: "documents" });
/** What specialists write about a pupil leaves no trace on the device. */
const confidentialValues = unsentWork<TemplateValues>();

/** One document: its form, and beside it the sheet as it will be printed. */
export function TemplateEditor({ template, onBack }: TemplateEditorProps) {
  const { b } = useSchool();
  const uiText = useUiText();
  const work = template.category === "specjalisci" ? confidentialValues : typedValues;
  // News of the school never change a form that is open.
  const [start, setStart] = useState(() => openingValues(template, b));
  const [typed, setTyped] = useKeptState(work, template.id, {
    whenLeft: (typed) => (isSame(typed, start) ? "unchanged" : "changed"),
  });
  /** The fields that have kept the document from being sent. */
  const [lacked, setLacked] = useState<readonly string[]>([]);
  const action = useAction();
  const form = useRef<HTMLFormElement>(null);

  const values = typed ?? start;
  const missing = missingRequiredFields(template, values);
  const lacking = template.fields.filter(
    ({ key }) => lacked.includes(key) && missing.includes(key),
  );
  const shown = useDeferredValue(values);
  const sheet = useMemo(() => renderTemplateSheet(template, shown), [template, shown]);

  const latest = useRef({ values, setTyped });
  latest.current = { values, setTyped };
  const changeField = useCallback((key: string, value: string) => {
    const { values, setTyped } = latest.current;
    setTyped({ ...values, [key]: value });
  }, []);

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

  /** On paper or in a file it is safe: leaving asks only for what has changed since. */
  function keptByUser(kept: TemplateValues) {
    setStart(kept);
    if (isSame(latest.current.values, kept)) setTyped(undefined);
  }

  async function clear() {
    if (!(await mayLeave())) return;
    setTyped(undefined);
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
          // Nothing is left behind that would have to be asked for.
          onSent={() => flushSync(() => setTyped(undefined))}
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
