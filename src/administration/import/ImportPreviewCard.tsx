import { DataTable } from "../../core/lists/DataTable";
import { GrowingList } from "../../core/lists/GrowingList";
import type { ImportPreview } from "./pupilImport";
import "./ImportPreviewCard.css";

interface ImportPreviewCardProps {
  preview: ImportPreview;
  busy: boolean;
  /** The import is running, which may take minutes. */
  isCommitting: boolean;
  onCommit: () => void;
  /** Scrolls to the line in the text. */
  onLine: (line: number) => void;
}

/** What an import would do. Faulty lines come first, since they block the whole import. */
export function ImportPreviewCard(props: ImportPreviewCardProps) {
  const { preview, busy, isCommitting, onCommit, onLine } = props;
  const { count, valid, items } = preview;
  const rows = items.map((row) => ({ ...row, id: String(row.line) }));
  const hasErrors = ({ errors }: (typeof rows)[number]) => errors.length > 0;
  const sorted = [...rows.filter(hasErrors), ...rows.filter((row) => !hasErrors(row))];

  return (
    <section className="card import-preview">
      <header>
        <h2>{`Podgląd · ${count} uczniów`}</h2>
        <button
          type="button"
          className="button primary"
          disabled={!valid || busy}
          onClick={onCommit}
        >
          {isCommitting ? "Importuję…" : "Zatwierdź import"}
        </button>
      </header>
      <DataTable head={["Wiersz", "Uczeń", "E-mail", "Klasa", "Opiekun", "Kontrola"]}>
        <GrowingList items={sorted} endMarker="tr">
          {({ line, name, email, class: className, parentEmail, errors }) => (
            <tr className={errors.length ? "faulty" : undefined}>
              <td className="line">
                {errors.length ? (
                  <button type="button" className="button text" onClick={() => onLine(line)}>
                    {line}
                  </button>
                ) : (
                  line
                )}
              </td>
              <td translate="no" className="name">
                {name}
              </td>
              <td translate="no" className="address">
                {email}
              </td>
              <td translate="no" className="class">
                {className}
              </td>
              <td translate="no" className="address">
                {parentEmail}
              </td>
              <td className="check">
                {errors.length ? <span translate="no">{errors.join(" · ")}</span> : "Gotowy"}
              </td>
            </tr>
          )}
        </GrowingList>
      </DataTable>
    </section>
  );
}
