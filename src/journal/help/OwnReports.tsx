import { useSearchParams } from "react-router";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { StatusBadge } from "../../core/kit/StatusBadge";
import type { Loaded } from "../../core/loading/useLoad";
import { formatMoment } from "../../core/time/dates";
import { type OwnReport, ownReportsLimit } from "./ownReports";

interface OwnReportsProps {
  from: Loaded<{ items: OwnReport[] }>;
  /** The ID of the report that the user has just saved; may be empty. */
  savedId: string;
}

/** The problems that the user has reported to the school, with their status. */
export function OwnReports({ from: { data, error }, savedId }: OwnReportsProps) {
  const [searchParams] = useSearchParams();
  const selectedId = savedId || searchParams.get("open");
  const reports = data?.items ?? [];
  const selected = reports.find(({ id }) => id === selectedId);
  return (
    <section className="card help-own">
      <h2>Twoje zgłoszenia</h2>
      <p className="muted">
        Status dotyczy Twojej sprawy. Prywatne notatki pracowników szkoły pozostają w ich
        dokumentacji.
      </p>
      <ErrorNotice error={error && `Nie udało się odczytać statusu zgłoszeń. ${error}`} />
      {selected && (
        <p className="help-selected">
          <span translate="no">{selected.title}</span>
          {": "}
          <StatusBadge value={selected.status} />
        </p>
      )}
      <ul>
        {reports.map(({ id, title, status, createdAt }) => (
          <li key={id}>
            <div>
              <b translate="no">{title}</b>
              <small>{formatMoment(createdAt)}</small>
            </div>
            <StatusBadge value={status} />
          </li>
        ))}
      </ul>
      {data && !reports.length && <p className="muted">Nie masz jeszcze zapisanych zgłoszeń.</p>}
      {reports.length === ownReportsLimit && (
        <p className="muted">{`Wyświetlono ${ownReportsLimit} najnowszych zgłoszeń.`}</p>
      )}
    </section>
  );
}
