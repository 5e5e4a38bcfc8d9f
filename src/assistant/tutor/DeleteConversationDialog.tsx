import { CancelButton } from "../../core/kit/CancelButton";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Modal } from "../../core/kit/Modal";
import { useAction } from "../../core/loading/useAction";
import { deleteConversation } from "./tutor";

interface DeleteConversationDialogProps {
  id: string;
  onClose: () => void;
  onDeleted: () => void;
}

export function DeleteConversationDialog(props: DeleteConversationDialogProps) {
  const { id, onClose, onDeleted } = props;
  const { run, busy, error } = useAction();
  return (
    <Modal brief title="Usunąć tę rozmowę z Twojej historii?" onClose={() => !busy && onClose()}>
      {error && (
        <div className="modal-body">
          <ErrorNotice error={error} />
        </div>
      )}
      <footer className="modal-foot">
        <CancelButton disabled={busy} />
        <button
          type="button"
          className="button danger"
          disabled={busy}
          onClick={async () => {
            if (await run(() => deleteConversation(id))) onDeleted();
          }}
        >
          Usuń rozmowę
        </button>
      </footer>
    </Modal>
  );
}
