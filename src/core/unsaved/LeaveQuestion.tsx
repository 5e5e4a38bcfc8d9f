import { useSyncExternalStore } from "react";
import { Modal } from "../kit/Modal";
import { leaveQuestion } from "./leaving";

/** Asks before input is left behind; mounted once, above all that holds input. */
export function LeaveQuestion() {
  const question = useSyncExternalStore(leaveQuestion.follow, leaveQuestion.read);
  if (!question) return null;
  return (
    <Modal brief title="Masz niezapisane zmiany" onClose={() => question.answer(false)}>
      <p className="modal-body">
        {question.isElsewhere
          ? "Na innym ekranie czeka tekst, którego szkoła jeszcze nie ma. Po wylogowaniu przepadnie."
          : "Jeśli je odrzucisz, to, co tu wpisano, przepadnie."}
      </p>
      <footer className="modal-foot">
        <button type="button" className="button" onClick={() => question.answer(true)}>
          Odrzuć zmiany
        </button>
        <button
          type="button"
          className="button primary"
          data-start
          onClick={() => question.answer(false)}
        >
          Wróć do pisania
        </button>
      </footer>
    </Modal>
  );
}
