import { useState } from "react";
import { Link } from "react-router";
import { ApiError } from "../../core/api/apiError";
import { holdScreen } from "../../core/api/holdScreen";
import { CheckField } from "../../core/forms/CheckField";
import { oneTimeCode } from "../../core/forms/codeField";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { Icon } from "../../core/kit/Icon";
import type { Action } from "../../core/loading/useAction";
import { useUiWord } from "../../core/translation/useUiWord";
import {
  type AccountDeletionState,
  type DeletionResponse,
  deleteAccount,
  deletionDeciderText,
} from "./accountDeletion";

interface AccountDeletionDialogProps {
  state: AccountDeletionState;
  write: Action;
  onClose: () => void;
  onDone: (response: DeletionResponse) => void;
}

export function AccountDeletionDialog(props: AccountDeletionDialogProps) {
  const { state, write, onClose, onDone } = props;
  const { graceDays, pinAllowed, requiresOtp } = state;
  const [hasSubscription, setSubscription] = useState(state.subscriptionActive);
  const isPersonal = state.kind === "PERSONAL";
  const sendLabel = useUiWord("Wyślij wniosek", "Wyślij wniosek o usunięcie konta");

  async function send(form: FormReader) {
    const [otp, reason] = [form.text("otp").trim(), form.text("reason").trim()];
    const body = {
      password: form.text("password"),
      confirm: form.checked("confirm"),
      ...(otp && { otp }),
      ...(reason && { reason }),
      ...(form.checked("subscriptionAcknowledged") && { subscriptionAcknowledged: true as const }),
    };
    // The app may notice the end of the session before this response arrives. Keep the screen, as
    // the response says until when the user can undo the deletion.
    const release = holdScreen();
    const done = await write.run(() => deleteAccount(body, state).catch(showSubscriptionWarning));
    if (done?.result.status !== "SCHEDULED") release();
    if (done) onDone(done.result);
  }

  function showSubscriptionWarning(failure: unknown): never {
    if (failure instanceof ApiError && failure.code === "SUBSCRIPTION_ACTIVE")
      setSubscription(true);
    throw failure;
  }

  return (
    <FormDialog
      title={isPersonal ? "Usuń konto" : "Wniosek o usunięcie konta"}
      write={write}
      onSubmit={send}
      onClose={onClose}
      draftKey="account deletion"
      submit={{
        label: isPersonal ? "Wyłącz i usuń konto" : sendLabel,
        busyLabel: "Proszę czekać…",
        icon: "Trash2",
        danger: true,
      }}
    >
      <ul className="deletion-facts">
        {isPersonal ? <PersonalFacts {...state} /> : <ManagedFacts {...state} />}
      </ul>
      <FormFields>
        <Field
          label={pinAllowed ? "Hasło lub PIN" : "Hasło"}
          name="password"
          type="password"
          wide
          required
          maxLength={200}
          autoComplete="current-password"
        />
        {requiresOtp && (
          <Field label="Kod z aplikacji uwierzytelniającej" name="otp" wide {...oneTimeCode} />
        )}
        <Field label="Powód (opcjonalnie)" name="reason" rows={3} maxLength={1000} />
        {hasSubscription && <SubscriptionWarning />}
        <div className="wide">
          <CheckField
            name="confirm"
            required
            label={
              isPersonal
                ? `Rozumiem, że konto zostanie wyłączone od razu, a dane osobowe trwale usunięte po ${graceDays} dniach.`
                : "Rozumiem, że wniosek trafi do osoby odpowiedzialnej za konta."
            }
          />
        </div>
      </FormFields>
    </FormDialog>
  );
}

function PersonalFacts({ graceDays, members }: AccountDeletionState) {
  return (
    <>
      <li>Wszystkie sesje zostaną zakończone, a logowanie zablokowane od razu.</li>
      <li>
        {`Po ${graceDays} dniach usuniemy imię i nazwisko, e-mail, hasło, kody dostępu, urządzenia powiadomień i rozmowy z asystentem.`}
      </li>
      {members > 0 && (
        <li>
          <b>
            {`Konta dzieci lub uczniów w tej przestrzeni również zostaną wyłączone i usunięte: ${members}.`}
          </b>
        </li>
      )}
      <li>
        Dokumenty rozliczeniowe (faktury) przechowujemy tak długo, jak wymagają tego przepisy.
      </li>
    </>
  );
}

function ManagedFacts({ routedTo }: AccountDeletionState) {
  return (
    <>
      <li>{deletionDeciderText(routedTo)}</li>
      <li>Dokumentację przebiegu nauczania szkoła przechowuje zgodnie z przepisami.</li>
      <li>Do czasu decyzji konto działa bez zmian, a wniosek możesz wycofać.</li>
    </>
  );
}

function SubscriptionWarning() {
  return (
    <>
      <div className="note wide">
        <Icon name="CreditCard" />
        <span>
          {
            "Masz aktywny abonament odnawiany online. Usunięcie konta nie anuluje płatności u operatora. "
          }
          <Link to="/app/subscription" className="button text">
            Przejdź do rozliczeń
          </Link>
        </span>
      </div>
      <div className="wide">
        <CheckField
          name="subscriptionAcknowledged"
          required
          label="Odnawianie abonamentu jest wyłączone albo wyłączę je u operatora płatności."
        />
      </div>
    </>
  );
}
