import { Icon } from "../kit/Icon";
import "./SearchField.css";

interface SearchFieldProps {
  /** The accessible name. */
  label: string;
  placeholder?: string;
  value: string;
  onValue: (value: string) => void;
}

export function SearchField({ label, placeholder, value, onValue }: SearchFieldProps) {
  return (
    <div className="search-field">
      <Icon name="Search" size={19} />
      <input
        type="search"
        aria-label={label}
        placeholder={placeholder}
        // The browser would offer one person's words to the next.
        autoComplete="off"
        value={value}
        onChange={(event) => onValue(event.target.value)}
      />
    </div>
  );
}
