import type { MouseEvent } from "react";
import { DateInput } from "../forms/DateInput";
import { isFirefox } from "../kit/isFirefox";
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
      <DateInput
        type="date"
        aria-label={label}
        value={value}
        onChange={(event) => onValue(event.target.value)}
        onClick={openCalendar}
      />
      <span aria-hidden="true">
        {value ? formatDay(value, { day: "numeric", month: "numeric" }) : label}
      </span>
    </div>
  );
}

/**
 * On a phone, the label covers the field and its calendar icon. `FilterSelect.css` extends the icon
 * over the whole field, but Firefox can't do that, so there this opens the calendar.
 */
function openCalendar(event: MouseEvent<HTMLInputElement>): void {
  const field = event.currentTarget;
  if (!isFirefox() || getComputedStyle(field).opacity !== "0") return;
  // Otherwise a click on the invisible icon would close the calendar again.
  event.preventDefault();
  field.showPicker();
}
