import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import "./ChoiceButtons.css";

interface ChoiceOption<Value extends string> {
  value: Value;
  /** Defaults to the value itself. */
  label?: string;
  icon?: IconName;
}

interface ChoiceButtonsProps<Value extends string> {
  /** The accessible name. */
  label: string;
  options: readonly ChoiceOption<Value>[];
  /** If it is not among the options, none is selected. */
  value: string;
  onValue: (value: Value) => void;
  disabled?: boolean;
}

/** Buttons for choosing one value of a form. Tabs are only for changing the view. */
export function ChoiceButtons<Value extends string>(props: ChoiceButtonsProps<Value>) {
  const { label, options, value: chosen, onValue, disabled } = props;
  return (
    <fieldset className="wide choice-buttons" aria-label={label} disabled={disabled}>
      {options.map(({ value, label = value, icon }) => (
        <button
          key={value}
          type="button"
          aria-pressed={value === chosen}
          onClick={() => onValue(value)}
        >
          {icon && <Icon name={icon} size={20} />}
          {label}
        </button>
      ))}
    </fieldset>
  );
}
