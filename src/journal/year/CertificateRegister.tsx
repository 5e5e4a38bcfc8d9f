import { Icon } from "../../core/kit/Icon";
import { StatusBadge } from "../../core/kit/StatusBadge";
import { DataTable } from "../../core/lists/DataTable";
import { certificateLabel, type SchoolYearCycle } from "./schoolYear";
import { registerCertificate, voidCertificate, type YearOperation } from "./yearOperations";
import "./CertificateRegister.css";

interface CertificateRegisterProps {
  cycle: SchoolYearCycle;
  onOperation: (operation: YearOperation) => void;
}

/** The documents that the school has issued for a year, including voided ones. */
export function CertificateRegister({ cycle, onOperation }: CertificateRegisterProps) {
  const names = new Map(cycle.students.map(({ id, name }) => [id, name]));
  const isClosed = cycle.status === "CLOSED";
  return (
    <section className="card register">
      <header>
        <div>
          <h2>Rejestr wydanych świadectw i dokumentów</h2>
          <p className="muted">
            Rejestruj dokumenty, których właściwy wzór, dane i podpisy zweryfikowała szkoła.
          </p>
        </div>
        <button
          type="button"
          className="button primary"
          disabled={!isClosed}
          onClick={() => onOperation(registerCertificate(cycle))}
        >
          <Icon name="FilePlus2" />
          Zarejestruj wydanie
        </button>
      </header>
      {!isClosed && (
        <p className="note">
          <Icon name="Info" />
          Wydanie rejestruje się po zamknięciu roku.
        </p>
      )}
      {cycle.certificates.length > 0 && (
        <DataTable head={["Uczeń", "Numer / wzór", "Data", "Status"]} actions>
          {cycle.certificates.map((entry) => (
            <tr key={entry.id}>
              <td translate="no">{names.get(entry.studentId) ?? entry.studentId}</td>
              <td translate="no">
                <b>{entry.number}</b>
                <small>{entry.templateReference}</small>
              </td>
              <td translate="no">{entry.issueDate}</td>
              <td className="side">
                <StatusBadge value={certificateLabel(entry)} />
              </td>
              <td>
                {entry.status === "ISSUED" && (
                  <button
                    type="button"
                    className="button text quiet"
                    onClick={() => onOperation(voidCertificate(cycle, entry))}
                  >
                    Unieważnij wpis
                  </button>
                )}
              </td>
            </tr>
          ))}
        </DataTable>
      )}
    </section>
  );
}
