import { type Choice, Options } from "../../core/forms/Options";
import { Icon } from "../../core/kit/Icon";
import "./BarField.css";

interface BarFieldProps {
  label: string;
  value: string;
  onValue: (value: string) => void;
  /** Without choices, the field is a text field for searching. */
  choices?: readonly Choice[];
  placeholder?: string;
  maxLength?: number;
  className?: string;
}

/** A field of a filter bar. Its label is inside, above the value. */
export function BarField(props: BarFieldProps) {
  const { label, value, onValue, choices, className = "", ...inputProps } = props;
  const control = {
    value,
    onChange: (event: { target: { value: string } }) => onValue(event.target.value),
  };
  const isChosen = choices && value !== "";
  return (
    // biome-ignore lint/a11y/noLabelWithoutControl: the label always contains one of the two controls.
    <label
      className={["bar-field", !choices && "search", isChosen && "chosen", className]
        .filter(Boolean)
        .join(" ")}
    >
      <span>{label}</span>
      {choices ? (
        <select {...control}>
          <Options of={choices} />
        </select>
      ) : (
        <>
          <Icon name="Search" size={22} />
          <input {...inputProps} {...control} type="search" autoComplete="off" />
        </>
      )}
    </label>
  );
}
