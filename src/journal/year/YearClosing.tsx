import { apiPath } from "../../core/api/apiPath";
import { downloadApiFile } from "../../core/files/saveOrShareFile";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { useActionLock } from "../../core/loading/ActionLock";
import { useAction } from "../../core/loading/useAction";
import type { SchoolYearArchive, SchoolYearCycle } from "./schoolYear";
import { closeYear, reopenYear, type YearOperation } from "./yearOperations";
import "./YearClosing.css";

interface YearClosingProps {
  cycle: SchoolYearCycle;
  onOperation: (operation: YearOperation) => void;
}

/** Closes or reopens the year, and lists the archive of each closing. */
export function YearClosing({ cycle, onOperation }: YearClosingProps) {
  const { isActionRunning } = useActionLock();
  const download = useAction();
  const isClosed = cycle.status === "CLOSED";

  const downloadArchive = ({ id, sequence }: SchoolYearArchive) =>
    download.run(() =>
      downloadApiFile(
        apiPath`/school-years/${cycle.id}/archives/${id}.json`,
        `VovazEzozer-rok-${cycle.school_year.replace("/", "-")}-${sequence}.json`,
      ),
    );

  return (
    <section className="card closing">
      <header>
        <span className={isClosed || cycle.ready ? "closing-icon ready" : "closing-icon"}>
          <Icon name={isClosed ? "LockKeyhole" : "LockKeyholeOpen"} size={30} />
        </span>
        <div>
          <h2>{isClosed ? "Rok zamknięty" : "Przygotowanie zamknięcia"}</h2>
          <p>
            Sprawdź wszystkie klasyfikacje, skład klas i ręczne decyzje. Pakiet utrwala dziennik,
            frekwencję, oceny i publikacje. Nie usuwa kont ani danych.
          </p>
        </div>
        {isClosed ? (
          <button
            type="button"
            className="button"
            disabled={isActionRunning}
            onClick={() => onOperation(reopenYear(cycle))}
          >
            <Icon name="LockKeyholeOpen" />
            Otwórz korektę z uzasadnieniem
          </button>
        ) : (
          <button
            type="button"
            className="button primary"
            disabled={isActionRunning || !cycle.ready}
            onClick={() => onOperation(closeYear(cycle))}
          >
            <Icon name="LockKeyhole" />
            Sprawdź i zamknij rok
          </button>
        )}
      </header>
      {!isClosed && !cycle.ready && (
        <p className="note">
          <Icon name="AlertTriangle" />
          Zamknięcie jest zablokowane do uzupełnienia publikacji i decyzji.
        </p>
      )}
      <ErrorNotice error={download.error} />
      {cycle.archives.length > 0 && (
        <ul>
          {cycle.archives.map((archive) => (
            <li key={archive.id}>
              <Icon name="Archive" />
              <div>
                <b>{`Pakiet ${archive.sequence} · ${archive.createdAt}`}</b>
                <p translate="no">{archive.councilReference}</p>
                <small translate="no">{`SHA-256: ${archive.sha256}`}</small>
              </div>
              <button
                type="button"
                className="button"
                disabled={isActionRunning}
                onClick={() => downloadArchive(archive)}
              >
                <Icon name="Download" size={18} />
                Pobierz pakiet
              </button>
            </li>
          ))}
        </ul>
      )}
    </section>
  );
}
