import { type ReactNode, useId } from "react";
import { Icon } from "../core/kit/Icon";
import "./Collapsible.css";

interface CollapsibleProps {
  label: string;
  /** The chosen option, shown while the choices are collapsed. */
  chosen?: string;
  /** Whether there are so many choices that they collapse on a wide screen, too. */
  isLong?: boolean;
  isOpen: boolean;
  onOpen: (isOpen: boolean) => void;
  children: ReactNode;
}

/** Choices that can collapse to a button. `Collapsible.css` decides on which screens they do. */
export function Collapsible({ label, chosen, isLong, isOpen, onOpen, children }: CollapsibleProps) {
  const id = useId();
  return (
    <div className={["collapsible", isLong && "long", isOpen && "open"].filter(Boolean).join(" ")}>
      <button
        type="button"
        aria-expanded={isOpen}
        aria-controls={id}
        onClick={() => onOpen(!isOpen)}
      >
        {label}
        {chosen && <span className="badge">{chosen}</span>}
        <Icon name="ChevronDown" size={18} />
      </button>
      <div id={id}>{children}</div>
    </div>
  );
}
