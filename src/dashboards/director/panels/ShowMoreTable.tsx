import { type ReactNode, useState } from "react";
import { Icon } from "../../../core/kit/Icon";
import "./ShowMoreTable.css";

const SHOWN = 5;
/** On a narrow dashboard, where each row is a card. */
const SHOWN_NARROW = 3;

interface ShowMoreTableProps<Item> {
  className: string;
  columns: readonly string[];
  items: readonly Item[];
  /** What shows all, with their number. */
  showAll: string;
  /** A `tr`; a `small` at the start of a cell names its column where a row is a card. */
  children: (item: Item) => ReactNode;
}

/** A table that begins with its first rows. */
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
        <tbody>{(expanded ? items : items.slice(0, SHOWN)).map(children)}</tbody>
      </table>
      {items.length > SHOWN_NARROW && (
        <button
          type="button"
          className={items.length > SHOWN ? "button text" : "button text narrow-only"}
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
