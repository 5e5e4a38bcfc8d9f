import { EmptyState } from "../../core/kit/EmptyState";
import { Modal } from "../../core/kit/Modal";
import { formatMoment } from "../../core/time/dates";
import { TripSlip } from "./TripSlip";
import type { TripHistoryEntry } from "./trips";
import "./TripHistoryDialog.css";

interface TripHistoryDialogProps {
  entries: readonly TripHistoryEntry[];
  onClose: () => void;
}

/** `timeZone: undefined` means the device's time zone. */
const precise = { dateStyle: "short", timeStyle: "medium", timeZone: undefined } as const;

export function TripHistoryDialog({ entries, onClose }: TripHistoryDialogProps) {
  return (
    <Modal title="Historia decyzji opiekunów" onClose={onClose}>
      {entries.length ? (
        <ul className="modal-body consent-history">
          {entries.map((entry) => {
            const { title, day, start } = entry.snapshot;
            const versions = `wersja wycieczki ${entry.eventVersion} · decyzja ${entry.responseVersion}`;
            return (
              <li key={entry.id}>
                <h3>
                  <span translate="no">{entry.studentName}</span>
                  {" · "}
                  <span className={entry.accepted ? "good" : "bad"}>
                    {entry.accepted ? "zgoda" : "brak zgody"}
                  </span>
                </h3>
                <p className="muted">{`${formatMoment(entry.createdAt, precise)} · ${versions}`}</p>
                <details>
                  <summary>Informacje, których dotyczyła decyzja</summary>
                  <TripSlip trip={entry.snapshot}>
                    <h4 translate="no">
                      {`${title} · `}
                      <span>{`${day} · ${start}`}</span>
                    </h4>
                  </TripSlip>
                </details>
              </li>
            );
          })}
        </ul>
      ) : (
        <EmptyState
          title="Brak decyzji"
          text="Historia pojawi się po pierwszej odpowiedzi opiekuna."
        />
      )}
    </Modal>
  );
}
