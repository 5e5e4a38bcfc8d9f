import { useId, useState } from "react";
import { weekStart } from "../../core/time/dates";

interface WeekFieldProps {
  day: string;
  onDay: (day: string) => void;
}

/** Shows the Monday of a day's week and takes any day of another. */
export function WeekField({ day, onDay }: WeekFieldProps) {
  const id = useId();
  /** While a date is being typed, nothing may turn its first digits into a Monday. */
  const [typed, setTyped] = useState<string>();

  return (
    <div className="field">
      <label htmlFor={id}>Tydzień od</label>
      <input
        id={id}
        type="date"
        max="9999-12-31"
        value={typed ?? weekStart(day)}
        onKeyDown={(event) => {
          if (/^(\d|Arrow(Up|Down))$/.test(event.key)) setTyped(event.currentTarget.value);
        }}
        onPointerDown={() => setTyped(undefined)}
        onBlur={() => setTyped(undefined)}
        onChange={({ target: { value } }) => {
          if (typed !== undefined) setTyped(value);
          // The first digits of a year name one long ago.
          if (value >= "2000") onDay(value);
        }}
      />
    </div>
  );
}
