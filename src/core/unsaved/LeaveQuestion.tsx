/*
 * Shows the question that `confirmLeave` opens and passes the user's decision back through
 * `answer`. It renders nothing until a question is open. Closing the modal counts as staying, so
 * input is lost only through the leave button. While nothing subscribes to `leaveQuestion`,
 * `confirmLeave` lets the user go without asking, so this must stay mounted.
 */
import { useSyncExternalStore } from "react";
import { Modal } from "../kit/Modal";
import { type LeaveWords, leaveQuestion } from "./leaving";

const usualWords: LeaveWords = {
  title: "Masz niezapisane zmiany",
  text: "Jeśli je odrzucisz, to, co tu wpisano, przepadnie.",
  leave: "Odrzuć zmiany",
  stay: "Wróć do pisania",
};

const otherScreenWords: LeaveWords = {
  ...usualWords,
  text: "Na innym ekranie czeka tekst, którego szkoła jeszcze nie ma. Po wylogowaniu przepadnie.",
};

/** Asks before unsaved input is lost. Mount it once, above everything that has input. */
export function LeaveQuestion() {
  // `read` returns the same object until the question changes, as `useSyncExternalStore` requires.
  // Unmounting the last subscriber answers an open question with "stay".
  const question = useSyncExternalStore(leaveQuestion.subscribe, leaveQuestion.read);
  if (!question) return null;
  const { isElsewhere, words = isElsewhere ? otherScreenWords : usualWords, answer } = question;
  return (
    <Modal brief title={words.title} onClose={() => answer(false)}>
      <p className="modal-body">{words.text}</p>
      <footer className="modal-foot">
        <button type="button" className="button" onClick={() => answer(true)}>
          {words.leave}
        </button>
        <button
          type="button"
          className="button primary"
          data-initial-focus
          onClick={() => answer(false)}
        >
          {words.stay}
        </button>
      </footer>
    </Modal>
  );
}
