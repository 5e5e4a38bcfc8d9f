import type { ReactNode } from "react";
import "./DataTable.css";

interface DataTableProps {
  /** What the table holds, only read aloud. */
  caption?: string;
  /** The columns' headings. */
  head: readonly string[];
  /** A last column of buttons, whose heading is only read aloud. */
  actions?: boolean;
  /** The rows as `tr`. */
  children: ReactNode;
}

/**
 * A table whose rows become cards on a phone: the first cell leads, one of class `side` stands at
 * its right, those of class `wide` take a line of their own and those of class `desk` fall away.
 */
export function DataTable({ caption, head, actions, children }: DataTableProps) {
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
              <th scope="col" className="desk">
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
