import type { ReactNode } from "react";
import { Link } from "react-router";
import { Modal } from "../../core/kit/Modal";

interface SavedDialogProps {
  title: string;
  /** The address of the new entry, and the text of the link to it. */
  to: string;
  link: string;
  onClose: () => void;
  children: ReactNode;
}

/** Replaces a form once the server has saved its entry. */
export function SavedDialog({ title, to, link, onClose, children }: SavedDialogProps) {
  return (
    <Modal title={title} onClose={onClose}>
      <div className="modal-body">
        <p className="success" role="status">
          {children}
        </p>
      </div>
      <footer className="modal-foot">
        <button type="button" className="button" onClick={onClose}>
          Zamknij
        </button>
        <Link className="button primary" to={to}>
          {link}
        </Link>
      </footer>
    </Modal>
  );
}
