import type { ReactNode } from "react";
import { Link } from "react-router";
import { Modal } from "../../core/kit/Modal";

interface SavedDialogProps {
  title: string;
  /** Where the new entry stands, and what the way to it says. */
  to: string;
  link: string;
  onClose: () => void;
  children: ReactNode;
}

/** Takes the place of a form whose entry the school has. */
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
