import { EmptyState } from "../../core/kit/EmptyState";
import { Modal } from "../../core/kit/Modal";
import { StatusBadge } from "../../core/kit/StatusBadge";
import { RecordFieldList } from "./RecordFieldList";
import { recordFields } from "./recordFields";
import type { RecordKindKey } from "./recordKinds";
import { shownStatus } from "./recordText";
import type { RecordRevision } from "./schoolRecord";
import type { LinkedRecords } from "./useLinkedRecords";
import "./RecordHistoryDialog.css";

interface RecordHistoryDialogProps {
  kind: RecordKindKey;
  revisions: readonly RecordRevision[];
  linked?: LinkedRecords;
  onClose: () => void;
}

export function RecordHistoryDialog(props: RecordHistoryDialogProps) {
  const { kind, revisions, linked, onClose } = props;
  return (
    <Modal title="Historia zmian" onClose={onClose}>
      <div className="modal-body record-history">
        {revisions.length === 0 && (
          <EmptyState title="Brak wcześniejszych zmian" text="To pierwsza wersja wpisu." />
        )}
        {revisions.map(({ version, actor, created_at, snapshot }) => (
          <article key={version}>
            <header>
              <b>{`Wersja ${version} · ${actor}`}</b>
              <StatusBadge value={shownStatus(snapshot)} />
              <time className="muted">{created_at}</time>
            </header>
            <RecordFieldList
              fields={recordFields[kind].filter(({ key }) => Object.hasOwn(snapshot.data, key))}
              data={snapshot.data}
              linked={linked}
              unknownTeacher="Osoba spoza bieżącej listy"
            />
            {snapshot.reason && (
              <p className="muted">
                Powód zmiany: <span translate="no">{snapshot.reason}</span>
              </p>
            )}
          </article>
        ))}
      </div>
    </Modal>
  );
}
