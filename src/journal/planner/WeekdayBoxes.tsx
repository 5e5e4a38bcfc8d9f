import { useEffect } from "react";
import { CheckField } from "../../core/forms/CheckField";
import { useFormValue } from "../../core/forms/useFormValue";
import { weekdayShortLabels } from "../../core/time/dates";
import "./WeekdayBoxes.css";

/** Selects the weekdays of a series. The field `weekdays` contains them as JSON; Monday is 1. */
export function WeekdayBoxes({ onCount }: { onCount: (count: number) => void }) {
  const [days, setDays] = useFormValue("weekdays", [1]);
  useEffect(() => onCount(days.length), [days.length, onCount]);
  return (
    <fieldset className="wide weekday-boxes">
      <legend>Dni tygodnia</legend>
      <input type="hidden" name="weekdays" value={JSON.stringify(days)} />
      {weekdayShortLabels.map((label, index) => {
        const day = index + 1;
        return (
          <CheckField
            key={label}
            name={`weekday${day}`}
            label={label}
            checked={days.includes(day)}
            onChecked={(on) => setDays(on ? [...days, day] : days.filter((one) => one !== day))}
          />
        );
      })}
    </fieldset>
  );
}
