import type { ReactNode } from "react";
import "./FilterBar.css";

interface FilterBarProps {
  /** How many entries pass, in words. */
  count?: string;
  children: ReactNode;
}

/** The head of a list's card: what narrows the list, and how much is left. */
export function FilterBar({ count, children }: FilterBarProps) {
  return (
    <div className="filter-bar" tabIndex={-1}>
      {children}
      {count && (
        <span className="filter-count" role="status">
          {count}
        </span>
      )}
    </div>
  );
}
