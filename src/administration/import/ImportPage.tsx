import { useRef } from "react";
import { Field } from "../../core/forms/Field";
import type { Choice } from "../../core/forms/Options";
import { ErrorScrolledIntoView } from "../../core/kit/ErrorScrolledIntoView";
import { Icon } from "../../core/kit/Icon";
import { PageHead } from "../../core/school/PageHead";
import { CsvFileButton } from "./CsvFileButton";
import { CsvText, showLine } from "./CsvText";
import { ExportCard } from "./ExportCard";
import { ImportedCard } from "./ImportedCard";
import { ImportPreviewCard } from "./ImportPreviewCard";
import { importColumns } from "./pupilImport";
import { useImport } from "./useImport";
import "./ImportPage.css";

const separators: readonly Choice[] = [
  { value: ";", label: "Średnik" },
  { value: ",", label: "Przecinek" },
  { value: "\t", label: "Tabulator" },
];

/** Imports pupils with their parents, and exports the school's data. */
export function ImportPage() {
  const page = useRef<HTMLDivElement>(null);
  const text = useRef<HTMLTextAreaElement>(null);
  const pupilImport = useImport(page);
  const { csv, preview, result, action, isCommitting } = pupilImport;

  return (
    <>
      <PageHead
        title="Import i eksport"
        text="Sprawdź dane przed zapisaniem. Istniejące konta zachowują swoje hasła."
      />
      <div ref={page} className="transfer">
        <section className="card">
          <h2>Import uczniów i opiekunów</h2>
          <p className="muted">
            {"CSV w kodowaniu UTF-8. Nagłówki: "}
            <code translate="no">{importColumns.join(";")}</code>
            {". Nazwy klas muszą już istnieć w Twojej szkole. Podaj najpierw imię, potem nazwisko."}
          </p>
          <div className="transfer-source">
            <CsvFileButton
              fileName={pupilImport.fileName}
              disabled={isCommitting}
              onFile={pupilImport.readFile}
            />
            <Field
              label="Separator"
              choices={separators}
              value={pupilImport.delimiter}
              onValue={pupilImport.setDelimiter}
            />
          </div>
          <CsvText
            ref={text}
            value={csv}
            faults={pupilImport.faults}
            listsFaults={!preview}
            readOnly={isCommitting}
            onValue={pupilImport.edit}
          />
          <ErrorScrolledIntoView error={action.error} />
          <button
            type="button"
            className="button primary"
            disabled={action.busy || !csv}
            onClick={pupilImport.check}
          >
            <Icon name="ScanSearch" size={18} />
            Sprawdź przed importem
          </button>
        </section>
        <ExportCard showError={action.showError} />
        {preview && (
          <ImportPreviewCard
            preview={preview}
            busy={action.busy}
            isCommitting={isCommitting}
            onCommit={() => pupilImport.commit(preview)}
            onLine={(line) => showLine(text.current, line)}
          />
        )}
        {result && (
          <ImportedCard result={result} onSave={() => pupilImport.savePasswords(result)} />
        )}
      </div>
    </>
  );
}
