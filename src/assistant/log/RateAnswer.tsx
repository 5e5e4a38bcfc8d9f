import { useFocusAfterAction } from "../../core/loading/useFocusAfterAction";
import "./RateAnswer.css";

type Rating = 1 | -1;

interface RateAnswerProps {
  /** For each rating its accessible name and its text. */
  ratings: readonly (readonly [Rating, name: string, text: string])[];
  rating?: Rating;
  disabled: boolean;
  onRate: (rating: Rating) => void;
}

/** Lets the user rate whether a response was helpful. */
export function RateAnswer({ ratings, rating, disabled, onRate }: RateAnswerProps) {
  useFocusAfterAction(disabled);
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
