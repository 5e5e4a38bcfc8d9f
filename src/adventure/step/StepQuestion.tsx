import { useUiText } from "../../core/translation/useUiText";
import { splitTask } from "./splitTask";
import "./step.css";

interface StepQuestionProps {
  text: string;
  /** Focuses the question when it appears. Not for a step whose input field takes focus. */
  takesFocus?: boolean;
}

/** The text of a step: the story, if there is one, and then the question. */
export function StepQuestion({ text, takesFocus = false }: StepQuestionProps) {
  // Translate before splitting, since only the whole text has a translation.
  const { story, question } = splitTask(useUiText()(text));
  return (
    <h3
      className="step-question"
      translate="no"
      tabIndex={takesFocus ? -1 : undefined}
      data-initial-focus={takesFocus || undefined}
      ref={takesFocus ? takeFocus : undefined}
    >
      {story && <span>{story}</span>} <span>{question}</span>
    </h3>
  );
}

/** Each step renders a new question, which must get the focus again. The step starts at its top. */
function takeFocus(question: HTMLElement | null) {
  question?.focus({ preventScroll: true });
  question?.closest("dialog")?.scrollTo(0, 0);
}
