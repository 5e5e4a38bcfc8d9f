import type { MouseEvent } from "react";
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
        onClick={openCalendar}
      />
      <span aria-hidden="true">
        {value ? formatDay(value, { day: "numeric", month: "numeric" }) : label}
      </span>
    </div>
  );
}

/**
 * Firefox opens the calendar only from its icon, which is invisible if the label covers the field.
 * Other browsers open it from anywhere in the field.
 */
function openCalendar(event: MouseEvent<HTMLInputElement>): void {
  const field = event.currentTarget;
  if (!CSS.supports("-moz-appearance: none") || getComputedStyle(field).opacity !== "0") return;
  // Otherwise a click on the icon would close it again.
  event.preventDefault();
  field.showPicker();
}
