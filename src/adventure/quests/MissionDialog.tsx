/*
 * Shows an open mission in a modal: either a question with answers and feedback, or a closing page
 * once the loaded step is marked as completed. State and actions come from `useMission`. A pupil's
 * answer goes to `answer`, its `result` appears as feedback, and after a right answer the button
 * calls `start` with the same mission id to load what follows. Adults see the same questions as a
 * preview with the answers disabled.
 */
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { Modal } from "../../core/kit/Modal";
import { useFocusAfterAction } from "../../core/loading/useFocusAfterAction";
import type { Role } from "../../core/school/roles";
import { MissionStoryPanel } from "../safety/stories/MissionStoryPanel";
import { AnswerButtons } from "../step/AnswerButtons";
import { Feedback } from "../step/Feedback";
import { focusContent } from "../step/focusContent";
import { StepProgress } from "../step/StepProgress";
import { StepQuestion } from "../step/StepQuestion";
import { SuccessMedal } from "../step/SuccessMedal";
import type { OpenMission, useMission } from "./useMission";
import "./MissionDialog.css";

interface MissionDialogProps {
  mission: ReturnType<typeof useMission>;
  open: OpenMission;
  role: Role;
}

export function MissionDialog({ mission, open, role }: MissionDialogProps) {
  // `completed` of the step is not the same as `completed` of a result. The right answer that ends
  // the mission sets the latter, and the question stays visible with its explanation; the closing
  // page appears when `start` has brought a completed step.
  const { title, completed } = open.step;
  return (
    <Modal title={title} onClose={mission.close}>
      <div className="mission-body">
        {completed ? (
          <MissionDone open={open} role={role} onClose={mission.close} />
        ) : (
          // The key renders each step anew, so that it starts at its top, with focus there.
          <MissionQuestion key={open.loadId} mission={mission} open={open} role={role} />
        )}
      </div>
    </Modal>
  );
}

function MissionQuestion({ mission, open, role }: MissionDialogProps) {
  // `result` is empty until an answer has been given. A wrong one shows the explanation as a hint
  // and leaves the buttons usable; a right one disables them, so that the step cannot be answered
  // twice.
  const { step, result, right, wrong } = open;
  // `step.step` counts from 0, so the text adds 1: step 0 of 4 reads “Krok 1 z 4”. The story's
  // introduction belongs to step 0 and goes away with the first result.
  const { id, skill, total, question } = step;
  const { busy, error, start, answer } = mission;
  // Whoever is not a pupil gets disabled answers, a note and the story's preview.
  const isPupil = role === "STUDENT";
  // Answer buttons and the next button are disabled while `busy`, and a disabled button can lose
  // the keyboard focus.
  useFocusAfterAction(busy);

  return (
    <div className="modal-body step-body mission-step">
      <p className="eyebrow">{skill}</p>
      <p className="step-count">
        <StepProgress step={step.step} total={total} />
        {`Krok ${step.step + 1} z ${total}`}
      </p>
      {step.step === 0 && !result && <MissionStoryPanel missionId={id} phase="intro" role={role} />}
      <StepQuestion text={question.prompt} takesFocus />
      <AnswerButtons
        label="Wybierz odpowiedź"
        options={question.options}
        right={right}
        wrong={wrong}
        disabled={busy || result?.correct === true || !isPupil}
        onAnswer={answer}
      />
      {!isPupil && (
        <>
          <p className="note info">
            Podgląd dla dorosłych. Postępy są zapisywane na koncie ucznia.
          </p>
          <MissionStoryPanel missionId={id} phase="preview" role={role} />
        </>
      )}
      <div role="status">
        {result && !result.correct && (
          <Feedback
            kind="hint"
            icon="Lightbulb"
            title="Spróbujmy jeszcze raz"
            text={result.explanation}
          />
        )}
        {result?.correct && (
          <Feedback
            kind="good"
            icon="CheckCircle2"
            title="Dobrze pomyślane!"
            text={result.explanation}
          >
            <button
              type="button"
              className="button primary"
              disabled={busy}
              ref={takeFocus}
              onClick={() => start(id)}
            >
              {result.completed ? "Zakończ misję" : "Następny krok"}
              <Icon name="ArrowRight" size={18} />
            </button>
          </Feedback>
        )}
      </div>
      {result?.completed && <MissionStoryPanel missionId={id} phase="end" role={role} />}
      <ErrorNotice error={error} />
    </div>
  );
}

interface MissionDoneProps {
  open: OpenMission;
  role: Role;
  onClose: () => void;
}

/**
 * The block has `tabIndex` -1, so a script can focus it although it is no stop for the Tab key.
 * Without it, the `focusContent` ref could not move focus here from the button that has just
 * disappeared.
 */
function MissionDone({ open, role, onClose }: MissionDoneProps) {
  return (
    <div className="modal-body mission-done" tabIndex={-1} ref={focusContent}>
      <p className="eyebrow">{open.step.skill}</p>
      <SuccessMedal icon="Trophy" size={65} />
      <h3>To odkrycie jest już Twoje!</h3>
      <p>
        Możesz opowiedzieć komuś, czego się nauczyłeś. Zrób krótką przerwę, zanim wyruszysz dalej.
      </p>
      <MissionStoryPanel missionId={open.step.id} phase="end" role={role} />
      <button type="button" className="button primary" onClick={onClose}>
        Wróć do mapy
      </button>
    </div>
  );
}

/**
 * Defined outside the component so that the ref stays the same function. React then calls it when
 * the button appears and, with null, when it goes; a function written inline would be called again
 * after every render and pull the focus back.
 */
const takeFocus = (element: HTMLElement | null) => element?.focus();
