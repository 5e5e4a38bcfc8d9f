import { useEffect, useRef } from "react";
import { errorText } from "../../core/api/apiError";
import { apiPath } from "../../core/api/apiPath";
import { apiJson } from "../../core/api/client";
import { Icon } from "../../core/kit/Icon";
import { statusLabel } from "../../core/kit/StatusBadge";
import { useSchool } from "../../core/school/SchoolContext";
import type { RecordDecision } from "./RecordDecisionDialog";
import { RecordPdfButton } from "./RecordPdfButton";
import { extrasOf } from "./recordExtras";
import type { RecordKindKey } from "./recordKinds";
import { mayArchive, mayEdit, mayReadHistory, nextStatusesFor } from "./recordRights";
import type { RecordRevision, SchoolRecord } from "./schoolRecord";

interface RecordActionsProps {
  kind: RecordKindKey;
  record: SchoolRecord;
  onError: (error: string) => void;
  onEdit: () => void;
  /** Opens the additional dialog that some kinds have. */
  onOpenDialog: () => void;
  onHistory: (revisions: RecordRevision[]) => void;
  onDecide: (action: RecordDecision) => void;
}

/** The buttons for everything that the user may do with a record. */
export function RecordActions(props: RecordActionsProps) {
  const { kind, record, onError, onEdit, onOpenDialog, onHistory, onDecide } = props;
  const { user } = useSchool().b;
  const { hasPdf, Actions } = extrasOf(kind);
  const historyRequest = useRef(new AbortController());

  // Ignores a history that loads only after the user has closed this record or chosen a decision.
  useEffect(() => {
    const controller = new AbortController();
    historyRequest.current = controller;
    return () => controller.abort();
  }, []);

  function decide(action: RecordDecision) {
    historyRequest.current.abort();
    onDecide(action);
  }

  async function openHistory() {
    const { signal } = historyRequest.current;
    onError("");
    try {
      const path = apiPath`/records/${kind}/${record.id}/history`;
      const { items } = await apiJson<{ items: RecordRevision[] }>(path, { signal });
      if (!signal.aborted) onHistory(items);
    } catch (error) {
      if (!signal.aborted) onError(errorText(error));
    }
  }

  return (
    <div className="detail-actions">
      {mayEdit(kind, record, user) && (
        <button type="button" className="button" onClick={onEdit}>
          <Icon name="Pencil" size={18} />
          Edytuj
        </button>
      )}
      {mayReadHistory(kind, user) && (
        <button type="button" className="button" onClick={openHistory}>
          <Icon name="History" size={18} />
          Historia
        </button>
      )}
      {hasPdf && (
        <RecordPdfButton recordId={record.id} fileName="VovazEzozer-material.pdf" onError={onError}>
          <Icon name="Download" size={18} />
          PDF
        </RecordPdfButton>
      )}
      {Actions && <Actions record={record} onError={onError} onOpenDialog={onOpenDialog} />}
      {nextStatusesFor(kind, record, user).map((status) => (
        <button
          key={status}
          type="button"
          className="button primary"
          onClick={() => decide(status)}
        >
          {statusLabel(status)}
        </button>
      ))}
      {mayArchive(kind, user) && (
        <button type="button" className="button danger" onClick={() => decide("ARCHIVE")}>
          Archiwizuj
        </button>
      )}
    </div>
  );
}
