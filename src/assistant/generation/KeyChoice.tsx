import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import "./KeyChoice.css";

interface Key<Value extends string> {
  value: Value;
  /** Defaults to the value itself. */
  label?: string;
  icon?: IconName;
}

interface KeyChoiceProps<Value extends string> {
  /** The accessible name. */
  label: string;
  keys: readonly Key<Value>[];
  /** If it is not among the keys, none is selected. */
  value: string;
  onValue: (value: Value) => void;
  disabled?: boolean;
}

/** Buttons for choosing one value of a form. Tabs are only for changing the view. */
export function KeyChoice<Value extends string>(props: KeyChoiceProps<Value>) {
  const { label, keys, value: chosen, onValue, disabled } = props;
  return (
    <fieldset className="wide key-choice" aria-label={label} disabled={disabled}>
      {keys.map(({ value, label = value, icon }) => (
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
