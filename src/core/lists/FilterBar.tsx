import type { ReactNode } from "react";
import "./FilterBar.css";

interface FilterBarProps {
  /** The number of matching entries, such as "12 wpisów"; empty until it is known. */
  count?: string;
  children: ReactNode;
}

/**
 * The head of a list: its filters, and how many entries match. Screens move focus here when the
 * focused element disappears.
 */
export function FilterBar({ count, children }: FilterBarProps) {
  return (
    <div className="filter-bar" tabIndex={-1}>
      {children}
      {count !== undefined && (
        <span className="filter-count" role="status">
          {count}
        </span>
      )}
    </div>
  );
}
