import { type ReactNode, useState } from "react";
import { Icon } from "../../../core/kit/Icon";
import "./ShowMoreTable.css";

const SHOWN_ROWS = 5;
/** A narrow dashboard shows fewer rows, since each one is a card. */
const SHOWN_ROWS_NARROW = 3;

interface ShowMoreTableProps<Item> {
  className: string;
  columns: readonly string[];
  items: readonly Item[];
  /** The text of the button that shows all rows, with their number. */
  showAll: string;
  /** Returns a `tr`. A `small` at the start of a cell names its column, for narrow dashboards. */
  children: (item: Item) => ReactNode;
}

/** A table that shows only its first rows until the user expands it. */
export function ShowMoreTable<Item>(props: ShowMoreTableProps<Item>) {
  const { className, columns, items, showAll, children } = props;
  const [expanded, setExpanded] = useState(false);
  return (
    <div className={expanded ? "show-more expanded" : "show-more"}>
      <table className={className}>
        <thead>
          <tr>
            {columns.map((column) => (
              <th key={column} scope="col">
                {column}
              </th>
            ))}
          </tr>
        </thead>
        <tbody>{(expanded ? items : items.slice(0, SHOWN_ROWS)).map(children)}</tbody>
      </table>
      {items.length > SHOWN_ROWS_NARROW && (
        <button
          type="button"
          className={items.length > SHOWN_ROWS ? "button text" : "button text narrow-only"}
          aria-expanded={expanded}
          onClick={() => setExpanded(!expanded)}
        >
          <Icon name={expanded ? "ArrowUp" : "ArrowDown"} size={16} />
          {expanded ? "Pokaż mniej" : showAll}
        </button>
      )}
    </div>
  );
}
