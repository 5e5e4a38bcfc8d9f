import { useId, useState } from "react";
import { DateInput } from "../../core/forms/DateInput";
import { weekStart } from "../../core/time/dates";

interface WeekFieldProps {
  day: string;
  onDay: (day: string) => void;
}

/** Shows the Monday of the selected week. The user can enter any day of another week. */
export function WeekField({ day, onDay }: WeekFieldProps) {
  const id = useId();
  /**
   * The date as typed so far. Without it, the field would jump to a Monday after the first digits.
   */
  const [typed, setTyped] = useState<string>();

  return (
    <div className="field">
      <label htmlFor={id}>Tydzień od</label>
      <DateInput
        id={id}
        type="date"
        max="9999-12-31"
        value={typed ?? weekStart(day)}
        onKeyDown={(event) => {
          if (/^(\d|Arrow(Up|Down))$/.test(event.key)) setTyped(event.currentTarget.value);
        }}
        onBlur={() => setTyped(undefined)}
        onChange={({ target: { value } }) => {
          if (typed !== undefined || !value) setTyped(value);
          // While the user types a year, the value has a year such as 0002. Don't load its week.
          if (value >= "2000") onDay(value);
        }}
      />
    </div>
  );
}
