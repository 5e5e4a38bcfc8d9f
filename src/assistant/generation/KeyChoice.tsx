import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import "./KeyChoice.css";

interface Key<Value extends string> {
  value: Value;
  /** The value itself when absent. */
  label?: string;
  icon?: IconName;
}

interface KeyChoiceProps<Value extends string> {
  /** The accessible name. */
  label: string;
  keys: readonly Key<Value>[];
  /** None is pressed when it is not among them. */
  value: string;
  onValue: (value: Value) => void;
  disabled?: boolean;
}

/** Tabs change the view; what belongs to a question is chosen with keys. */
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
