import { clearSession } from "../../core/api/session";
import { Icon } from "../../core/kit/Icon";
import { Modal } from "../../core/kit/Modal";
import { currentLocale, localePath } from "../../core/locale/locale";
import { useUiWord } from "../../core/translation/useUiWord";
import { type DeletionResponse, formatLongDate } from "./accountDeletion";

/** Tells the owner until when the deletion can be cancelled, and then leaves the application. */
export function ClosedAccountDialog({ eraseAfter, emailSent }: DeletionResponse) {
  // The shared translation of "Zakończ" is "Sign out", so use the one of "Zamknij", "Close".
  const close = useUiWord("Zakończ", "Zamknij");
  const leave = async () => {
    // A session that stays on the device does no harm: the server has already ended it.
    await clearSession().catch(() => {});
    location.assign(localePath("/usuwanie-konta?zaplanowano=1", currentLocale()));
  };

  return (
    <Modal title="Konto zostało wyłączone" onClose={leave}>
      <div className="modal-body">
        <div className="success account-closed">
          <Icon name="CheckCircle2" />
          <p>
            Konto i powiązane konta tej przestrzeni są wyłączone. Dane osobowe zostaną trwale
            usunięte po <b>{formatLongDate(eraseAfter)}</b>.
          </p>
        </div>
        <p>
          {emailSent
            ? "Jeśli zmienisz zdanie, anuluj usunięcie przed tą datą na stronie „Usuwanie konta” albo linkiem z wiadomości e-mail, podając kod konta, e-mail i hasło."
            : "Jeśli zmienisz zdanie, anuluj usunięcie przed tą datą na stronie „Usuwanie konta”, podając kod konta, e-mail i hasło."}
        </p>
      </div>
      <footer className="modal-foot">
        <button type="button" className="button primary" onClick={leave}>
          {close}
        </button>
      </footer>
    </Modal>
  );
}
