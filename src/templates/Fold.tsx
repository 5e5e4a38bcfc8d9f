import { type ReactNode, useId } from "react";
import { Icon } from "../core/kit/Icon";
import "./Fold.css";

interface FoldProps {
  label: string;
  /** What was chosen inside, for as long as it can't be seen. */
  chosen?: string;
  /** There are so many that they fold on a wide screen, too. */
  isLong?: boolean;
  isOpen: boolean;
  onOpen: (isOpen: boolean) => void;
  children: ReactNode;
}

/** Choices that wait under their name where a list needs the room; the styles tell where. */
export function Fold({ label, chosen, isLong, isOpen, onOpen, children }: FoldProps) {
  const id = useId();
  return (
    <div className={["fold", isLong && "long", isOpen && "open"].filter(Boolean).join(" ")}>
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
