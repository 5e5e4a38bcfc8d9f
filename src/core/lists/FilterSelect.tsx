import { ChoiceSelect } from "../forms/ChoiceSelect";
import { type Choice, choiceValue } from "../forms/Options";
import "./FilterSelect.css";

interface FilterSelectProps {
  /** The accessible name. */
  label: string;
  /** The label on a phone, which has space for one word only. */
  short: string;
  /** The first option, which filters nothing. */
  all: string;
  choices: readonly Choice[];
  value: string;
  onValue: (value: string) => void;
}

export function FilterSelect(props: FilterSelectProps) {
  const { label, short, all, choices, value, onValue } = props;
  const chosen = value ? choices.find((choice) => choiceValue(choice) === value) : undefined;
  const shown =
    typeof chosen === "object" ? chosen : { label: chosen ?? short, untranslated: false };
  return (
    <div className={chosen ? "filter-select chosen" : "filter-select"}>
      <ChoiceSelect
        aria-label={label}
        choices={[{ value: "", label: all }, ...choices]}
        value={value}
        onChange={(event) => onValue(event.target.value)}
      />
      <span aria-hidden="true" translate={shown.untranslated ? "no" : undefined}>
        {shown.label}
      </span>
    </div>
  );
}
