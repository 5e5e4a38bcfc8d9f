import { useEffect, useRef, useState } from "react";
import { errorText } from "../../core/api/apiError";
import { apiSend } from "../../core/api/client";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { Modal } from "../../core/kit/Modal";
import type { Action } from "../../core/loading/useAction";
import { AnswerButtons } from "../step/AnswerButtons";
import { StepProgress } from "../step/StepProgress";
import { StepQuestion } from "../step/StepQuestion";
import { ExerciseDone } from "./ExerciseDone";
import { NumberAnswer } from "./NumberAnswer";
import { exercisePath, type PracticeAnswerResult, type PracticeSession } from "./practice";
import "./ExerciseDialog.css";

interface ExerciseDialogProps {
  /** The exercise, with the step at which it opens. */
  initialExercise: PracticeSession;
  /** The page's own action, so errors also show on the page. */
  action: Action;
  /** Called after each finished step, even if the dialog has closed. */
  onProgress: () => void;
  onClose: () => void;
}

interface ExerciseNote {
  text: string;
  /** Shown after a wrong answer. */
  isRetry: boolean;
}

export function ExerciseDialog({
  initialExercise,
  action,
  onProgress,
  onClose,
}: ExerciseDialogProps) {
  const [exercise, setExercise] = useState(initialExercise);
  const [note, setNote] = useState<ExerciseNote>();
  const [wrongAnswers, setWrongAnswers] = useState<readonly number[]>([]);
  const { id, title, step, total, completed, question, options, prompt } = exercise;
  // A late hint must not show at another step or exercise.
  const shownStep = useRef<number>(undefined);
  useEffect(() => {
    shownStep.current = step;
    return () => {
      shownStep.current = undefined;
    };
  }, [step]);

  async function answer(given: number) {
    const response = await action.run(() =>
      apiSend<PracticeAnswerResult>(exercisePath(id, "answer"), { step, answer: given }),
    );
    if (!response) return;
    const { correct, next, hint = "" } = response.result;
    if (correct && next) {
      setExercise(next);
      setNote(undefined);
      setWrongAnswers([]);
      onProgress();
    } else {
      setNote({ text: hint, isRetry: true });
      setWrongAnswers((before) => [...before, given]);
    }
  }

  async function loadHint() {
    action.showError("");
    try {
      const { hint } = await apiSend<{ hint: string }>(exercisePath(id, "hint"), { step });
      if (shownStep.current === step) setNote({ text: hint, isRetry: false });
    } catch (failure) {
      if (shownStep.current === step) action.showError(errorText(failure));
    }
  }

  return (
    <Modal title={title} onClose={onClose}>
      {completed ? (
        <ExerciseDone onClose={onClose} />
      ) : (
        <div className="modal-body step-body exercise" key={step}>
          <p className="step-count">
            {`KROK ${step + 1} Z ${total}`}
            <StepProgress step={step} total={total} />
          </p>
          {options ? (
            <>
              <StepQuestion text={question ?? ""} takesFocus />
              <AnswerButtons
                label="Wybierz odpowiedź"
                options={options}
                wrong={wrongAnswers.map((number) => number - 1)}
                disabled={action.busy}
                onAnswer={(index) => answer(index + 1)}
              />
            </>
          ) : (
            <>
              <StepQuestion text={prompt ?? ""} />
              <NumberAnswer busy={action.busy} wrongCount={wrongAnswers.length} onAnswer={answer} />
            </>
          )}
          <button
            type="button"
            className="button hint-button"
            disabled={action.busy}
            onClick={loadHint}
          >
            <Icon name="Lightbulb" size={18} />
            Poproszę o wskazówkę
          </button>
          <div role="status">
            {note && (
              // A new key for each hint, so that it scrolls into view on small screens.
              <p
                className="hint-note"
                key={`${wrongAnswers.length} ${note.text}`}
                ref={scrollToNote}
              >
                {note.isRetry && <b>Spróbuj jeszcze raz.</b>} <span>{note.text}</span>
              </p>
            )}
          </div>
          <ErrorNotice error={action.error} />
        </div>
      )}
    </Modal>
  );
}

const scrollToNote = (note: HTMLElement | null) => note?.scrollIntoView({ block: "nearest" });
