import { useEffect, useState, useSyncExternalStore } from "react";
import { apiJson, apiSend } from "../../core/api/client";
import { FormDialog } from "../../core/forms/FormDialog";
import { CancelButton } from "../../core/kit/CancelButton";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { focusUnlessElsewhere } from "../../core/kit/focusOnMount";
import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import { Modal } from "../../core/kit/Modal";
import { useAction } from "../../core/loading/useAction";
import { useBackOnline } from "../../core/loading/useBackOnline";
import { ownEntry } from "../../core/text/ownEntry";
import { useKeptState } from "../../core/unsaved/useKeptState";
import { AttemptRunner, type SaveState } from "./AttemptRunner";
import type { LoadedExam } from "./ExamDetail";
import { ExamQuestionField } from "./ExamQuestionField";
import type { ExamAttempt, ExamResponse } from "./exam";
import { unsentAnswers } from "./unsentAnswers";
import "./ExamRunner.css";

interface ExamRunnerProps {
  path: string;
  exam: LoadedExam & { attempt: ExamAttempt };
  onFinished: () => void;
  /**
   * Replaces this screen's answers with those saved on the server. Rejects if they can't be loaded.
   */
  onReset: () => Promise<void>;
}

const saveLabels: Record<SaveState, { text: string; icon: IconName }> = {
  saving: { text: "Zapisuję…", icon: "RefreshCw" },
  saved: { text: "Zapis potwierdzony", icon: "CheckCircle2" },
  dirty: { text: "Czekam na zapis", icon: "Clock" },
  failed: { text: "Zapis wymaga ponowienia", icon: "AlertTriangle" },
  conflict: { text: "Zapis zatrzymany", icon: "AlertTriangle" },
  submitted: { text: "Praca zamknięta", icon: "Check" },
};

/** A pupil's exam while the time is running. `AttemptRunner` holds its state. */
export function ExamRunner({ path, exam, onFinished, onReset }: ExamRunnerProps) {
  const { attempt, questions, answers = {}, clock } = exam;
  const [unsent, keepUnsent] = useKeptState(unsentAnswers, attempt.id, {
    // Unsent answers to a closed attempt can't be saved any more, so don't ask before leaving.
    whenLeft: ({ isClosed }) => (isClosed ? "unchanged" : "changed"),
  });
  const [runner] = useState(
    () =>
      new AttemptRunner({
        attempt,
        answers,
        clock,
        unsent,
        save: (request) => apiSend(`${path}/attempt`, request),
        loadAnswers: async () => (await apiJson<ExamResponse>(path)).answers ?? {},
        onUnsent: keepUnsent,
        onFinished,
      }),
  );
  useEffect(() => runner.run(), [runner]);
  useEffect(() => runner.checkVersion(attempt), [runner, attempt]);
  useBackOnline(runner.resume);
  const view = useSyncExternalStore(runner.subscribe, runner.view);
  const { saveState, secondsLeft, isSaving, isLocked } = view;
  const [dialog, setDialog] = useState<"handIn" | "reset">();
  const reset = useAction();

  const isAnswered = ({ id }: { id: string }) => ownEntry(view.answers, id) !== undefined;
  const answered = questions.filter(isAnswered).length;
  const count = `${answered}/${questions.length}`;
  const { text, icon } = saveLabels[saveState];
  const isConflict = saveState === "conflict";
  const hasSaveProblem = saveState === "failed" || isConflict;
  const isBeingSaved = saveState === "dirty" || saveState === "saving";

  return (
    <>
      <section
        ref={focusUnlessElsewhere}
        className="card exam-paper"
        tabIndex={-1}
        aria-label="Sprawdzian rozpoczęty"
      >
        <div className={hasSaveProblem ? "exam-bar not-saved" : `exam-bar ${saveState}`}>
          <div className="exam-status">
            <p className="exam-save">
              <Icon name={icon} size={20} />
              {/* Screen readers announce only the outcome, not each step after each answer. */}
              {isBeingSaved && text}
              <span role="status">{!isBeingSaved && text}</span>
            </p>
            <p className="exam-count">
              <span className="exam-marks" aria-hidden="true">
                {questions.map((question) => (
                  <i key={question.id} className={isAnswered(question) ? "answered" : undefined} />
                ))}
              </span>
              <span>
                <b>{count}</b> odpowiedzi
              </span>
            </p>
            <p className="exam-time" role="timer" aria-label="Pozostały czas">
              <Icon name="Clock" size={18} />
              {view.isTimeUnknown ? "–:––" : formatTimeLeft(secondsLeft)}
            </p>
          </div>
          {saveState === "failed" && (
            <ErrorNotice
              error={`${view.error} Twoje niezapisane odpowiedzi są zachowane na tym ekranie. Ponów tę samą próbę.`}
            />
          )}
          {isConflict && (
            <ErrorNotice error="Ta praca została zapisana w innej karcie lub na innym urządzeniu, więc ten ekran nic już nie zapisuje. Wczytaj zapis serwera, aby zobaczyć aktualną pracę." />
          )}
          {hasSaveProblem && (
            <div className="exam-retry">
              {saveState === "failed" && (
                <button type="button" className="button primary" onClick={runner.save}>
                  Ponów zapis odpowiedzi
                </button>
              )}
              <button
                type="button"
                className={isConflict ? "button primary" : "button text"}
                onClick={() => setDialog("reset")}
              >
                Wczytaj zapis serwera
              </button>
            </div>
          )}
        </div>
        {questions.map((question, index) => (
          <ExamQuestionField
            key={question.id}
            question={question}
            position={index + 1}
            choice={ownEntry(view.answers, question.id)}
            disabled={isLocked}
            onChoose={(option) => runner.choose(question.id, option)}
          />
        ))}
      </section>
      <section className="card exam-hand-in">
        <p>
          Sprawdź odpowiedzi przed oddaniem. Po upływie czasu punktowane będą odpowiedzi zapisane na
          serwerze. Niezapisana odpowiedź nie otrzyma punktów.
        </p>
        <button
          type="button"
          className="button"
          disabled={isSaving || isConflict}
          onClick={runner.save}
        >
          Zapisz teraz
        </button>
        <button
          type="button"
          className="button primary"
          disabled={isSaving || isConflict || secondsLeft === 0}
          onClick={() => setDialog("handIn")}
        >
          Oddaj pracę
        </button>
      </section>
      {dialog === "handIn" && secondsLeft > 0 && (
        <Modal title="Oddaj sprawdzian" onClose={() => setDialog(undefined)} brief>
          <p className="modal-body">
            <span>
              <b>{`Odpowiedzi: ${count}.`}</b>{" "}
              {answered < questions.length && <span>Pozostały pytania bez odpowiedzi. </span>}
              <span>Po oddaniu nie możesz edytować pracy.</span>
            </span>
          </p>
          <footer className="modal-foot">
            <CancelButton />
            <button
              type="button"
              className="button primary"
              onClick={() => {
                setDialog(undefined);
                runner.handIn();
              }}
            >
              Potwierdzam oddanie
            </button>
          </footer>
        </Modal>
      )}
      {dialog === "reset" && (
        <FormDialog
          title="Wczytać zapis serwera?"
          write={reset}
          onSubmit={() => reset.run(onReset)}
          onClose={() => setDialog(undefined)}
          draftKey={`reset ${path}`}
          submit={{
            label: "Wczytaj zapis serwera",
            busyLabel: "Wczytuję…",
            icon: "Download",
            danger: true,
          }}
          brief
        >
          <p>Niezapisane odpowiedzi z tego ekranu zostaną zastąpione.</p>
        </FormDialog>
      )}
    </>
  );
}

const formatTimeLeft = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, "0")}`;
