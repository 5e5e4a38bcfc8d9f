import { clearSession } from "../../core/api/session";
import { Icon } from "../../core/kit/Icon";
import { Modal } from "../../core/kit/Modal";
import { currentLocale, localePath } from "../../core/locale/locale";
import { useUiWord } from "../../core/translation/useUiWord";
import { type DeletionAnswer, formatLongDate } from "./accountDeletion";

/** The last that the owner reads here: until when all of it can be had back. */
export function ClosedAccountDialog({ eraseAfter, emailSent }: DeletionAnswer) {
  // Whoever ends something elsewhere ends a sign-in.
  const close = useUiWord("Zakończ", "Zamknij");
  const leave = async () => {
    // What can't be forgotten on the device is of no use: the school has ended the sign-in.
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
