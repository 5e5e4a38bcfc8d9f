import { apiSend } from "../../core/api/client";
import { CancelButton } from "../../core/kit/CancelButton";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Modal } from "../../core/kit/Modal";
import { useAction } from "../../core/loading/useAction";

interface ReadAllDialogProps {
  /** Identifies the notifications that `count` includes, so that later ones stay unread. */
  snapshot: string;
  count: number;
  onClose: () => void;
  onRead: () => void;
}

export function ReadAllDialog({ snapshot, count, onClose, onRead }: ReadAllDialogProps) {
  const { busy, error, run } = useAction();
  const read = async () => {
    if (await run(() => apiSend("/notifications/read-all", { snapshot }))) onRead();
  };
  return (
    <Modal
      brief
      title="Oznacz pasujące informacje jako przeczytane"
      onClose={() => busy || onClose()}
    >
      <div className="modal-body">
        <ErrorNotice error={error} />
        <p>
          {`Oznaczysz ${count} nieprzeczytanych informacji pasujących do wybranych filtrów. Nowe informacje przychodzące po otwarciu tego widoku pozostaną nieprzeczytane.`}
        </p>
      </div>
      <footer className="modal-foot">
        <CancelButton disabled={busy} />
        <button type="button" className="button primary" disabled={busy} onClick={read}>
          {busy ? "Zapisuję…" : "Potwierdź odczyt"}
        </button>
      </footer>
    </Modal>
  );
}
