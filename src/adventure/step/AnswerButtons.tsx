import "./step.css";

interface AnswerButtonsProps {
  options: readonly string[];
  /** The accessible name of the group. */
  label?: string;
  disabled: boolean;
  /** The indexes of the right answer, once it was given, and of the wrong answers so far. */
  right?: number;
  wrong?: readonly number[];
  onAnswer: (index: number) => void;
}

/** The possible answers to a question as large buttons, each with a letter. */
export function AnswerButtons(props: AnswerButtonsProps) {
  const { options, label, disabled, right, wrong = [], onAnswer } = props;
  const classFor = (index: number) => {
    if (index === right) return "answer-button right";
    return wrong.includes(index) ? "answer-button wrong" : "answer-button";
  };
  return (
    <fieldset className="answer-buttons" aria-label={label}>
      {options.map((option, index) => (
        <button
          // biome-ignore lint/suspicious/noArrayIndexKey: two answers may have the same text.
          key={index}
          type="button"
          className={classFor(index)}
          disabled={disabled}
          onClick={() => onAnswer(index)}
        >
          <b translate="no">{String.fromCharCode(65 + index)}</b>
          <span>{option}</span>
        </button>
      ))}
    </fieldset>
  );
}
