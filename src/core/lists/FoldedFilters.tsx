import { type ReactNode, useId, useState } from "react";
import { Icon } from "../kit/Icon";
import type { IconName } from "../kit/iconRegistry";
import "./FoldedFilters.css";

interface FoldedFiltersProps {
  /** Whether one of these filters is active; the button then looks pressed. */
  isChosen: boolean;
  icon?: IconName;
  children: ReactNode;
}

/** Filters that a phone hides behind a button, so that the list starts higher. */
export function FoldedFilters({
  isChosen,
  icon = "SlidersHorizontal",
  children,
}: FoldedFiltersProps) {
  const id = useId();
  const [isOpen, setOpen] = useState(isChosen);
  return (
    <>
      <button
        type="button"
        className={isChosen ? "icon-button filters-button chosen" : "icon-button filters-button"}
        aria-label="Filtry"
        aria-expanded={isOpen}
        aria-controls={id}
        onClick={() => setOpen(!isOpen)}
      >
        <Icon name={icon} size={19} />
      </button>
      <div id={id} className={isOpen ? "folded-filters open" : "folded-filters"}>
        {children}
      </div>
    </>
  );
}
