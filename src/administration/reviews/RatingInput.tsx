import { Icon } from "../../core/kit/Icon";
import { ownEntry } from "../../core/text/ownEntry";
import { useUiWords } from "../../core/translation/useUiWord";
import "./RatingInput.css";

/** The word for each number of stars. */
const ratingWords: Record<number, string> = {
  1: "Słabo",
  2: "Przeciętnie",
  3: "Dobrze",
  4: "Bardzo dobrze",
  5: "Znakomicie",
};

interface RatingInputProps {
  /** 0 until the user chooses a star. */
  value: number;
  onValue: (value: number) => void;
  disabled?: boolean;
}

/** One to five stars to choose from, with a word for the chosen number. */
export function RatingInput({ value, onValue, disabled }: RatingInputProps) {
  // "Dobrze" needs its own translation here: elsewhere it means that an answer is correct.
  const uiWord = useUiWords({ Dobrze: "Ocena: dobrze" });
  const word = ownEntry(ratingWords, String(value));
  return (
    <fieldset className="rating-input" disabled={disabled}>
      <legend>Twoja ocena</legend>
      <div>
        {[1, 2, 3, 4, 5].map((star) => (
          <label key={star} className={star <= value ? "filled" : undefined}>
            <input
              type="radio"
              name="rating"
              value={star}
              required
              checked={star === value}
              onChange={() => onValue(star)}
            />
            <Icon name="Star" size={32} />
            <span className="visually-hidden">{`Ocena ${star} z 5`}</span>
          </label>
        ))}
        <b>{word ? uiWord(word) : "Wybierz liczbę gwiazdek"}</b>
      </div>
    </fieldset>
  );
}
