import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Modal } from "../../core/kit/Modal";
import { useActionLock } from "../../core/loading/ActionLock";

interface BlockContactDialogProps {
  error: string;
  onClose: () => void;
  onConfirm: () => void;
}

export function BlockContactDialog({ error, onClose, onConfirm }: BlockContactDialogProps) {
  const { isActionRunning } = useActionLock();
  return (
    <Modal brief title="Zablokuj kontakt" onClose={onClose}>
      <div className="modal-body">
        <p>
          Blokada wstrzyma nowe wiadomości bezpośrednie w obu kierunkach. Historia i komunikaty
          grupowe szkoły pozostaną dostępne.
        </p>
        <ErrorNotice error={error} />
      </div>
      <footer className="modal-foot">
        <button
          type="button"
          className="button danger"
          disabled={isActionRunning}
          onClick={onConfirm}
        >
          Potwierdź blokadę
        </button>
      </footer>
    </Modal>
  );
}
