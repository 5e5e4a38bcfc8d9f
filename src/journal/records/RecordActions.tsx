import { useEffect, useRef } from "react";
import { Link, useNavigate } from "react-router";
import { errorText } from "../../core/api/apiError";
import { apiPath } from "../../core/api/apiPath";
import { apiJson } from "../../core/api/client";
import { tabStorage } from "../../core/api/tabStorage";
import { downloadApiFile } from "../../core/files/saveOrShareFile";
import { Icon } from "../../core/kit/Icon";
import { statusLabel } from "../../core/kit/StatusBadge";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import type { RecordAction } from "./RecordDecisionDialog";
import type { RecordKindKey } from "./recordKinds";
import { hasQuiz, mayArchive, mayEdit, mayReadHistory, nextStatusesFor } from "./recordRights";
import type { RecordRevision, SchoolRecord } from "./schoolRecord";

const exported: readonly RecordKindKey[] = [
  "materials",
  "grades",
  "lessons",
  "projects",
  "curriculum",
];

interface RecordActionsProps {
  kind: RecordKindKey;
  record: SchoolRecord;
  onError: (error: string) => void;
  onEdit: () => void;
  onSendAsAssignment: () => void;
  onHistory: (revisions: RecordRevision[]) => void;
  onDecide: (action: RecordAction) => void;
}

/** The buttons for everything that the user may do with a record. */
export function RecordActions(props: RecordActionsProps) {
  const { kind, record, onError, onEdit, onSendAsAssignment, onHistory, onDecide } = props;
  const { user } = useSchool().b;
  const navigate = useNavigate();
  const leaving = useRef(new AbortController());
  const isTeacher = teachingStaffRoles.includes(user.role);
  const isMaterial = kind === "materials";

  // Ignores a history that loads only after the user has closed this record or chosen a decision.
  useEffect(() => {
    const controller = new AbortController();
    leaving.current = controller;
    return () => controller.abort();
  }, []);

  function decide(action: RecordAction) {
    leaving.current.abort();
    onDecide(action);
  }

  async function openHistory() {
    const { signal } = leaving.current;
    onError("");
    try {
      const path = apiPath`/records/${kind}/${record.id}/history`;
      const { items } = await apiJson<{ items: RecordRevision[] }>(path, { signal });
      if (!signal.aborted) onHistory(items);
    } catch (error) {
      if (!signal.aborted) onError(errorText(error));
    }
  }

  async function download(query: string, fileName: string) {
    onError("");
    try {
      await downloadApiFile(apiPath`/export/record/${record.id}.pdf` + query, fileName);
    } catch (error) {
      onError(errorText(error));
    }
  }

  function handIn() {
    const { id, classId } = record;
    tabStorage.write("vs_assignment", JSON.stringify({ id, classId, userId: user.id }));
    navigate("/app/submissions");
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
      {exported.includes(kind) && (
        <button
          type="button"
          className="button"
          onClick={() => download("", "VovazEzozer-material.pdf")}
        >
          <Icon name="Download" size={18} />
          PDF
        </button>
      )}
      {isMaterial && isTeacher && record.status === "PUBLISHED" && (
        <button type="button" className="button primary" onClick={onSendAsAssignment}>
          Wyślij jako zadanie
          <Icon name="Send" size={18} />
        </button>
      )}
      {isMaterial && isTeacher && (
        <Link className="button" to={`/app/board?material=${record.id}`}>
          <Icon name="Presentation" size={18} />
          Pokaż na tablicy
        </Link>
      )}
      {isMaterial && isTeacher && (
        <button
          type="button"
          className="button"
          onClick={() => download("?key=1", "VovazEzozer-klucz.pdf")}
        >
          PDF · klucz odpowiedzi
        </button>
      )}
      {hasQuiz(kind, record) && (
        <Link className="button primary" to={`/app/quiz/${record.id}`}>
          Rozwiąż quiz
        </Link>
      )}
      {kind === "assignments" && user.role === "STUDENT" && (
        <button type="button" className="button primary" onClick={handIn}>
          Oddaj pracę
          <Icon name="Send" size={18} />
        </button>
      )}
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
