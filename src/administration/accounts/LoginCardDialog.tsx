import { createPortal } from "react-dom";
import { Modal } from "../../core/kit/Modal";
import { useSchool } from "../../core/school/SchoolContext";
import { LoginPaper } from "./LoginPaper";
import { PinDigits } from "./PinDigits";
import type { PupilLoginCard } from "./schoolAccount";
import "./LoginCardDialog.css";

interface LoginCardDialogProps extends PupilLoginCard {
  /** The pupil's name. */
  name: string;
  onClose: () => void;
}

/** Shows a pupil's QR code and PIN. In print, `LoginPaper` replaces the dialog. */
export function LoginCardDialog({ name, onClose, ...card }: LoginCardDialogProps) {
  const { school } = useSchool().b;
  return (
    <Modal brief title={`Karta logowania · ${name}`} onClose={onClose}>
      <div className="modal-body login-card">
        <figure>
          <img src={card.qr} width="230" alt="Kod QR otwierający logowanie ucznia" />
          <h3>
            {"PIN: "}
            <PinDigits pin={card.pin} />
          </h3>
          <small>
            {"Kod szkoły: "}
            <b translate="no">{school.code}</b>
          </small>
        </figure>
        <p>Przekaż kartę wyłącznie uczniowi lub jego opiekunowi. Nowy PIN zastąpił poprzedni.</p>
        <a className="button text" href={card.url} target="_blank" rel="noreferrer">
          Otwórz logowanie ucznia
        </a>
      </div>
      {createPortal(<LoginPaper {...card} name={name} school={school} />, document.body)}
    </Modal>
  );
}
