interface CheckFieldProps {
  label: string;
  name?: string;
  checked?: boolean;
  defaultChecked?: boolean;
  onChecked?: (checked: boolean) => void;
  required?: boolean;
  disabled?: boolean;
}

/** A yes/no field whose whole line can be pressed. */
export function CheckField({ label, onChecked, ...input }: CheckFieldProps) {
  return (
    <label className="check-field">
      <input
        {...input}
        type="checkbox"
        onChange={onChecked && ((event) => onChecked(event.target.checked))}
      />
      {label}
    </label>
  );
}
