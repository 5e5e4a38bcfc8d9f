import { useState } from "react";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { useFocusAfterRemoval } from "../../core/lists/useFocusAfterRemoval";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { useSchool } from "../../core/school/SchoolContext";
import { AccountDeletionDialog } from "./AccountDeletionDialog";
import {
  type AccountDeletionState,
  type DeletionResponse,
  deletionDeciderText,
  deletionStatusLabel,
  formatLongDate,
  withdrawRequest,
} from "./accountDeletion";
import { ClosedAccountDialog } from "./ClosedAccountDialog";
import { DeletionRequestsPanel } from "./DeletionRequestsPanel";
import "./AccountDeletionCard.css";

/** Deletes the user's own account, and lists the requests that the user decides on. */
export function AccountDeletionCard() {
  const { toast } = useSchool();
  const loaded = useLoad<AccountDeletionState>("/account-deletion", {
    on: ["vs:school"],
    onFailure: "keep",
  });
  const { data: state, error, reload } = loaded;
  const action = useAction();
  const [isOpen, setOpen] = useState(false);
  const [closed, setClosed] = useState<DeletionResponse>();

  const withdraw = () =>
    action.run(async () => {
      const { message } = await withdrawRequest();
      toast(message || "Wniosek wycofany.");
      await reload();
    });

  const finish = (response: DeletionResponse) => {
    setOpen(false);
    if (response.status === "SCHEDULED") return setClosed(response);
    toast(response.message || "Wniosek został wysłany.");
    void reload();
  };

  return (
    <>
      <section className="card account-deletion" id="usuwanie-konta">
        <h2>Usuń konto</h2>
        {state ? (
          <DeletionOptions
            state={state}
            busy={action.busy}
            onWithdraw={withdraw}
            onOpen={() => {
              action.showError("");
              setOpen(true);
            }}
          />
        ) : (
          !error && <p role="status">Sprawdzam ustawienia konta…</p>
        )}
        <ErrorNotice error={(!isOpen && action.error) || error} />
      </section>
      {state?.review.allowed && <DeletionRequestsPanel />}
      {state && isOpen && (
        <AccountDeletionDialog
          state={state}
          write={action}
          onClose={() => {
            setOpen(false);
            action.showError("");
          }}
          onDone={finish}
        />
      )}
      {closed && <ClosedAccountDialog {...closed} />}
    </>
  );
}

interface DeletionOptionsProps {
  state: AccountDeletionState;
  busy: boolean;
  onWithdraw: () => void;
  onOpen: () => void;
}

function DeletionOptions({ state, busy, onWithdraw, onOpen }: DeletionOptionsProps) {
  const { request } = state;
  useFocusAfterRemoval();
  if (state.protected) {
    return (
      <p className="muted protected-account">
        <Icon name="ShieldCheck" size={19} />
        {state.protectedReason}
      </p>
    );
  }
  if (request?.status === "PENDING_SCHOOL") {
    return (
      <>
        <p>
          <b>{`Status wniosku: ${deletionStatusLabel(request.status)}`}</b>
          {` · wysłano ${formatLongDate(request.requestedAt)}`}
        </p>
        <p>
          {`${deletionDeciderText(request.routedTo)} Do czasu decyzji możesz normalnie korzystać z konta.`}
        </p>
        <button
          key="withdraw"
          type="button"
          className="button"
          disabled={busy}
          onClick={onWithdraw}
        >
          <Icon name="Undo2" size={19} />
          Wycofaj wniosek
        </button>
      </>
    );
  }
  const isPersonal = state.kind === "PERSONAL";
  return (
    <>
      <p>
        {isPersonal
          ? `Konto zostanie od razu wyłączone, a dane osobowe trwale usunięte po ${state.graceDays} dniach. Do tego czasu możesz anulować usunięcie.`
          : "Twoje konto prowadzi szkoła lub właściciel konta. Wyślesz wniosek o usunięcie, a decyzję podejmie osoba odpowiedzialna za konta."}
      </p>
      {request?.status === "REJECTED" && (
        <p>
          <b>{`Poprzedni wniosek: ${deletionStatusLabel(request.status)}.`}</b>
          {request.decisionNote && " Uzasadnienie: "}
          <span translate="no">{request.decisionNote}</span>
        </p>
      )}
      <button type="button" className="button" onClick={onOpen}>
        <Icon name="Trash2" size={19} />
        {isPersonal ? "Usuń konto" : "Złóż wniosek o usunięcie konta"}
      </button>
    </>
  );
}
