import "./step.css";

interface AnswerKeysProps {
  options: readonly string[];
  /** What the keys are together, for those who can't see them under their question. */
  label?: string;
  disabled: boolean;
  /** The keys, counted from 0, that were pressed and turned out right or wrong. */
  right?: number;
  wrong?: readonly number[];
  onAnswer: (index: number) => void;
}

/** The answers to a question as large keys, each with its letter. */
export function AnswerKeys(props: AnswerKeysProps) {
  const { options, label, disabled, right, wrong = [], onAnswer } = props;
  const lookOf = (index: number) => {
    if (index === right) return "answer-key right";
    return wrong.includes(index) ? "answer-key wrong" : "answer-key";
  };
  return (
    <fieldset className="answer-keys" aria-label={label}>
      {options.map((option, index) => (
        <button
          // biome-ignore lint/suspicious/noArrayIndexKey: an answer is its place, and two may read alike.
          key={index}
          type="button"
          className={lookOf(index)}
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
