import { type AnswerSheet, formatSheetNumber, type SheetResult } from "./answerSheet";
import type { SheetReview } from "./sheetReview";

interface ReviewOpenTasksProps {
  sheet: AnswerSheet;
  result: SheetResult;
  review: SheetReview;
  hasMissingPoints: boolean;
  disabled: boolean;
  onChange: (changed: Partial<SheetReview>) => void;
}

/** Points for open questions, which the teacher types. */
export function ReviewOpenTasks(props: ReviewOpenTasksProps) {
  const { sheet, result, review, hasMissingPoints, disabled, onChange } = props;
  if (!result.open.length && !sheet.extraMax) return null;
  return (
    <fieldset className="review-open" disabled={disabled}>
      <legend>Zadania sprawdzane przez Ciebie</legend>
      {result.open.map(({ n, max, prompt }) => {
        const { solution } = sheet.tasks.find((task) => task.n === n) ?? {};
        return (
          <div key={n}>
            <PointsField
              name={`openPoints.${n}`}
              label={`Zadanie ${n}`}
              max={max}
              value={review.openPoints[n] ?? ""}
              onValue={(points) => onChange({ openPoints: { ...review.openPoints, [n]: points } })}
            />
            <p translate="no">{prompt}</p>
            {solution && (
              <p>
                <b>Klucz nauczyciela</b> <span translate="no">{solution}</span>
              </p>
            )}
          </div>
        );
      })}
      {sheet.extraMax > 0 && (
        <PointsField
          name="extraPoints"
          label="Pozostałe zadania"
          max={sheet.extraMax}
          value={review.extraPoints}
          onValue={(extraPoints) => onChange({ extraPoints })}
        />
      )}
      {hasMissingPoints && (
        <p className="review-missing">
          Wpisz punkty za wszystkie zadania otwarte (także 0), aby zapisać ocenę.
        </p>
      )}
    </fieldset>
  );
}

interface PointsFieldProps {
  name: string;
  label: string;
  max: number;
  value: string;
  onValue: (value: string) => void;
}

function PointsField({ name, label, max, value, onValue }: PointsFieldProps) {
  return (
    <label className="review-points">
      <b>{label}</b>
      <small>{`(maks. ${formatSheetNumber(max)} pkt)`}</small>
      <input
        name={name}
        inputMode="decimal"
        autoComplete="off"
        placeholder={`0–${formatSheetNumber(max)}`}
        value={value}
        onChange={(event) => onValue(event.target.value)}
      />
    </label>
  );
}
