import { useHeldFocus } from "../../core/loading/useHeldFocus";
import "./RateAnswer.css";

type Rating = 1 | -1;

interface RateAnswerProps {
  /** The accessible name and the text of each. */
  ratings: readonly (readonly [Rating, name: string, text: string])[];
  rating?: Rating;
  disabled: boolean;
  onRate: (rating: Rating) => void;
}

/** Whether an answer of the assistant has helped. */
export function RateAnswer({ ratings, rating, disabled, onRate }: RateAnswerProps) {
  useHeldFocus(disabled);
  return (
    <div className="rate-answer">
      {ratings.map(([value, name, text]) => (
        <button
          key={value}
          type="button"
          aria-label={name}
          aria-pressed={rating === value}
          disabled={disabled}
          onClick={() => onRate(value)}
        >
          {text}
        </button>
      ))}
    </div>
  );
}
