import type { ReactNode } from "react";
import { useFocusAfterRemoval } from "./useFocusAfterRemoval";
import "./DataTable.css";

interface DataTableProps {
  /** The table's name for screen readers. */
  caption?: string;
  /** The columns' headings. */
  head: readonly string[];
  /** Adds a last column for buttons. Its heading is for screen readers only. */
  actions?: boolean;
  /** The rows, as `tr` elements. */
  children: ReactNode;
}

/**
 * A table whose rows become cards on a phone: the first cell is the card's title, a cell of class
 * `side` stands on its right, one of class `wide` gets a line of its own, and one of class
 * `desktop-only` is hidden.
 */
export function DataTable({ caption, head, actions, children }: DataTableProps) {
  useFocusAfterRemoval();
  return (
    <div className="data-table">
      <table>
        {caption && <caption className="visually-hidden">{caption}</caption>}
        <thead>
          <tr>
            {head.map((heading) => (
              <th key={heading} scope="col">
                {heading}
              </th>
            ))}
            {actions && (
              <th scope="col" className="desktop-only">
                <span className="visually-hidden">Działania</span>
              </th>
            )}
          </tr>
        </thead>
        <tbody>{children}</tbody>
      </table>
    </div>
  );
}
