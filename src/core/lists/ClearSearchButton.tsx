import type { RefObject } from "react";
import { Icon } from "../kit/Icon";

interface ClearSearchButtonProps {
  field: RefObject<HTMLInputElement | null>;
  /** The accessible name. */
  label?: string;
  onClear: () => void;
}

/** The button at the end of a search field; focus returns to the field. */
export const ClearSearchButton = ({
  field,
  label = "Wyczyść wyszukiwanie",
  onClear,
}: ClearSearchButtonProps) => (
  <button
    type="button"
    className="icon-button"
    aria-label={label}
    onClick={() => {
      onClear();
      field.current?.focus();
    }}
  >
    <Icon name="X" size={18} />
  </button>
);
