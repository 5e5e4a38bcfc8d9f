import { Link } from "react-router";
import { Modal } from "../core/kit/Modal";
import "./FirstSignInDialog.css";

const steps = [
  {
    title: "Dane od szkoły.",
    text: "Szkoła przekazuje kod szkoły oraz e-mail i hasło. Młodsi uczniowie dostają PIN lub kod QR.",
  },
  {
    title: "Zaloguj się.",
    text: "Wpisz kod szkoły i dane konta albo zeskanuj kod QR ucznia.",
  },
  {
    title: "Bezpieczeństwo.",
    text: "Role administracyjne potwierdzają logowanie kodem z aplikacji uwierzytelniającej.",
  },
  {
    title: "Nie masz hasła?",
    text: "Na ekranie logowania wybierz „Nie pamiętam hasła”, a otrzymasz link na e-mail.",
  },
];

interface FirstSignInDialogProps {
  onClose: () => void;
  onSignIn: () => void;
}

export function FirstSignInDialog({ onClose, onSignIn }: FirstSignInDialogProps) {
  return (
    <Modal brief title="Pierwsze logowanie" onClose={onClose}>
      <ol className="modal-body first-steps">
        {steps.map(({ title, text }) => (
          <li key={title}>
            <b>{title}</b> {text}
          </li>
        ))}
      </ol>
      <footer className="modal-foot">
        <Link to="/kontakt" className="button">
          Kontakt ze szkołą
        </Link>
        <button
          type="button"
          className="button primary"
          onClick={() => {
            onClose();
            onSignIn();
          }}
        >
          Przejdź do logowania
        </button>
      </footer>
    </Modal>
  );
}
