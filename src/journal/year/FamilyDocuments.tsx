import { apiPath } from "../../core/api/apiPath";
import { downloadApiFile } from "../../core/files/saveOrShareFile";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { StatusBadge } from "../../core/kit/StatusBadge";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { useSchool } from "../../core/school/SchoolContext";
import { type CertificateRegisterEntry, certificateLabel } from "./schoolYear";
import "./FamilyDocuments.css";

/**
 * A family's documents of a year: a report for each child, and the list of documents issued on
 * paper.
 */
export function FamilyDocuments({ yearId }: { yearId: string }) {
  const { user, children } = useSchool().b;
  const people = user.role === "STUDENT" ? [user] : children;
  const download = useAction();
  const documents = useLoad<{ items: CertificateRegisterEntry[] }>(
    apiPath`/school-years/${yearId}/my-documents`,
    { on: ["vs:school"], onFailure: "keep" },
  );
  const downloadReport = (pupilId: string) =>
    download.run(() =>
      downloadApiFile(
        apiPath`/school-years/${yearId}/students/${pupilId}.pdf`,
        "VovazEzozer-informacja-roczna.pdf",
      ),
    );

  return (
    <section className="card family-documents">
      <h2>Dokumenty Twojej rodziny</h2>
      <ErrorNotice error={download.error} />
      <ul className="annual-reports">
        {people.map(({ id, name }) => (
          <li key={id}>
            <Icon name="FileChartColumn" size={22} />
            <b id={`report-${id}`} translate="no">
              {name}
            </b>
            <button
              type="button"
              className="button"
              aria-describedby={`report-${id}`}
              disabled={download.busy}
              onClick={() => downloadReport(id)}
            >
              Pobierz informację roczną PDF
            </button>
          </li>
        ))}
      </ul>
      <LoadedPart from={documents}>
        {({ items }) =>
          items.length ? (
            <ul className="issued-documents">
              {items.map((entry) => {
                const name = people.find(({ id }) => id === entry.studentId)?.name;
                return (
                  <li key={entry.id}>
                    <Icon name="FileCheck2" />
                    <div>
                      <b translate="no">{entry.number}</b>
                      {name ? <span translate="no">{name}</span> : <span>Dokument ucznia</span>}
                      <small translate="no">
                        {`${entry.templateReference} · ${entry.issueDate}`}
                      </small>
                    </div>
                    <StatusBadge value={certificateLabel(entry)} />
                  </li>
                );
              })}
            </ul>
          ) : (
            <p>
              Szkoła nie zarejestrowała jeszcze dokumentu dla Twojego konta lub powiązanych dzieci.
            </p>
          )
        }
      </LoadedPart>
      <p className="muted">
        Oryginał dokumentu i sposób odbioru potwierdza szkoła. Ocenę roczną zobaczysz w
        opublikowanej klasyfikacji.
      </p>
    </section>
  );
}
