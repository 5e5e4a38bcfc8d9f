import { Icon } from "../kit/Icon";
import "./SearchField.css";

interface SearchFieldProps {
  /** The accessible name. */
  label: string;
  placeholder?: string;
  value: string;
  onValue: (value: string) => void;
  maxLength?: number;
}

export function SearchField({ label, onValue, ...input }: SearchFieldProps) {
  return (
    <div className="search-field">
      <Icon name="Search" size={19} />
      <input
        {...input}
        type="search"
        aria-label={label}
        // Otherwise the browser suggests one person's searches to the next.
        autoComplete="off"
        onChange={(event) => onValue(event.target.value)}
      />
    </div>
  );
}
