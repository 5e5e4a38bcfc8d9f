import { useEffect, useRef, useState } from "react";
import { useSearchParams } from "react-router";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { useFocusAfterRemoval } from "../../core/lists/useFocusAfterRemoval";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { type Role, roleLabels } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { ownEntry } from "../../core/text/ownEntry";
import {
  type AccountDeletionRequest,
  type DeletionDecision,
  deletionStatusLabel,
  formatLongDate,
} from "./accountDeletion";
import { DeletionDecisionDialog, deleteDecisionDraft } from "./DeletionDecisionDialog";
import "./DeletionRequestsPanel.css";

const roleLabel = (role: Role) => ownEntry<string>(roleLabels, role) ?? role;

/** The requests to delete accounts that the user has to decide on, and the latest decisions. */
export function DeletionRequestsPanel() {
  const { data, error, reload } = useLoad<{ items: AccountDeletionRequest[] }>(
    "/account-deletion/requests",
    { on: ["vs:school"], onFailure: "keep" },
  );
  const write = useAction();
  useFocusAfterRemoval();
  const [success, setSuccess] = useState("");
  const [open, setOpen] = useState<{
    request: AccountDeletionRequest;
    decision: DeletionDecision;
  }>();
  const pending = data?.items.filter(({ status }) => status === "PENDING_SCHOOL") ?? [];
  const decided = data?.items.filter(({ status }) => status !== "PENDING_SCHOOL") ?? [];

  const isAlreadyDecided = open && !write.busy && decided.some(({ id }) => id === open.request.id);
  const userId = useSchool().b.user.id;
  useEffect(() => {
    for (const { id, status } of data?.items ?? []) {
      if (status !== "PENDING_SCHOOL") deleteDecisionDraft(userId, id);
    }
  }, [data, userId]);

  const panel = useRef<HTMLElement>(null);
  const linkedId = useSearchParams()[0].get("open");
  const hasLinkedRequest = data?.items.some(({ id }) => id === linkedId) ?? false;
  // A notification links to a request, but this panel is far down the page.
  useEffect(() => {
    if (hasLinkedRequest) panel.current?.scrollIntoView({ block: "center" });
  }, [hasLinkedRequest]);

  const openDecision = (request: AccountDeletionRequest, decision: DeletionDecision) => {
    write.showError("");
    setOpen({ request, decision });
  };

  return (
    <section ref={panel} className="card deletion-requests" id="wnioski-usuniecia">
      <h2>Wnioski o usunięcie kont</h2>
      <div role="status">
        {isAlreadyDecided ? (
          <p className="success">Ten wniosek jest już rozpatrzony.</p>
        ) : (
          success && <p className="success">{success}</p>
        )}
      </div>
      <ErrorNotice error={error} />
      {!data && !error && (
        <p className="muted" role="status">
          Wczytuję wnioski…
        </p>
      )}
      {data && !pending.length && <p className="muted">Brak oczekujących wniosków.</p>}
      {pending.length > 0 && (
        <ul>
          {pending.map((request) => (
            <li key={request.id}>
              <div>
                <b id={`deletion-${request.id}`} translate="no">
                  {request.name}
                </b>
                {" · "}
                <span>{roleLabel(request.role)}</span>
                <small>
                  <span translate="no">{request.email}</span>
                  {` · wysłano ${formatLongDate(request.requestedAt)}`}
                </small>
                {request.reason && (
                  <p className="written">
                    {"Powód: "}
                    <span translate="no">{request.reason}</span>
                  </p>
                )}
                {request.subscriptionAcknowledged && (
                  <p className="muted">Osoba potwierdziła sprawę aktywnego abonamentu online.</p>
                )}
              </div>
              <button
                type="button"
                className="button"
                aria-describedby={`deletion-${request.id}`}
                onClick={() => openDecision(request, "APPROVE")}
              >
                <Icon name="UserX" size={18} />
                Wyłącz konto
              </button>
              <button
                type="button"
                className="button"
                aria-describedby={`deletion-${request.id}`}
                onClick={() => openDecision(request, "REJECT")}
              >
                <Icon name="X" size={18} />
                Odrzuć
              </button>
            </li>
          ))}
        </ul>
      )}
      {decided.length > 0 && (
        <details>
          <summary>{`Ostatnie decyzje (${decided.length})`}</summary>
          <ul>
            {decided.map((request) => (
              <li key={request.id}>
                <div>
                  <b translate="no">{request.name}</b>
                  {" · "}
                  <span>{roleLabel(request.role)}</span>
                  <small>
                    {`Status: ${deletionStatusLabel(request.status)} · ${formatLongDate(request.decidedAt || request.requestedAt)}`}
                  </small>
                  {request.decisionNote && (
                    <p className="written">
                      {"Uzasadnienie: "}
                      <span translate="no">{request.decisionNote}</span>
                    </p>
                  )}
                </div>
              </li>
            ))}
          </ul>
        </details>
      )}
      {open && !isAlreadyDecided && (
        <DeletionDecisionDialog
          {...open}
          write={write}
          onClose={() => {
            setOpen(undefined);
            void reload();
          }}
          onFailed={reload}
          onDone={(message) => {
            setOpen(undefined);
            setSuccess(message);
            void reload();
          }}
        />
      )}
    </section>
  );
}
