import { type Choice, Options } from "../forms/Options";

interface FilterSelectProps {
  /** The accessible name. */
  label: string;
  /** The first choice, which leaves everything in. */
  all: string;
  choices: readonly Choice[];
  value: string;
  onValue: (value: string) => void;
}

export function FilterSelect({ label, all, choices, value, onValue }: FilterSelectProps) {
  return (
    <select aria-label={label} value={value} onChange={(event) => onValue(event.target.value)}>
      <option value="">{all}</option>
      <Options of={choices} />
    </select>
  );
}
