import { formatDay } from "../time/dates";
import "./FilterSelect.css";

interface FilterDateProps {
  /** The accessible name; on a phone also the placeholder. */
  label: string;
  value: string;
  onValue: (value: string) => void;
}

/** A date that limits a list. */
export function FilterDate({ label, value, onValue }: FilterDateProps) {
  return (
    <div className={value ? "filter-select chosen" : "filter-select"}>
      <input
        type="date"
        aria-label={label}
        value={value}
        onChange={(event) => onValue(event.target.value)}
      />
      <span aria-hidden="true">
        {value ? formatDay(value, { day: "numeric", month: "numeric" }) : label}
      </span>
    </div>
  );
}
