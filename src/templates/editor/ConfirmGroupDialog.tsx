import type { MessageDraft } from "../../communication/messages/messageDraft";
import { Modal } from "../../core/kit/Modal";

interface ConfirmGroupDialogProps {
  pupil: string;
  onClose: () => void;
  onSend: (mode: MessageDraft["mode"]) => void;
}

/**
 * Asks for confirmation, so that a note about one pupil is not sent to a whole class by mistake.
 */
export function ConfirmGroupDialog({ pupil, onClose, onSend }: ConfirmGroupDialogProps) {
  return (
    <Modal brief title="Wysłać do całej grupy?" onClose={onClose}>
      <div className="modal-body">
        <p>
          Ten dokument dotyczy jednej osoby: <b translate="no">{pupil}</b>
        </p>
        <p>Wiadomość do grupy przeczyta każdy jej odbiorca.</p>
      </div>
      <footer className="modal-foot">
        <button type="button" className="button" onClick={() => onSend("GROUP")}>
          Wyślij do grupy
        </button>
        <button
          type="button"
          className="button primary"
          data-initial-focus
          onClick={() => onSend("DIRECT")}
        >
          Wyślij do jednej osoby
        </button>
      </footer>
    </Modal>
  );
}
