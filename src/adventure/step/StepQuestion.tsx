import { useUiText } from "../../core/translation/useUiText";
import { readTask } from "./readTask";
import "./step.css";

interface StepQuestionProps {
  text: string;
  /** It takes the keyboard when it appears, where nothing is to be typed. */
  takesFocus?: boolean;
}

/** What a step asks: first what happens, then the question itself. */
export function StepQuestion({ text, takesFocus = false }: StepQuestionProps) {
  // Its parts alone have no English.
  const { story, question } = readTask(useUiText()(text));
  return (
    <h3
      className="step-question"
      translate="no"
      tabIndex={takesFocus ? -1 : undefined}
      data-start={takesFocus || undefined}
      ref={takesFocus ? takeFocus : undefined}
    >
      {story && <span>{story}</span>} <span>{question}</span>
    </h3>
  );
}

/** A new question takes the old one's place, and the keyboard with it. */
const takeFocus = (question: HTMLElement | null) => question?.focus();
