import type { InboxRow } from "../../business/lead";
import { DataTable } from "../../core/lists/DataTable";
import { NoTranslate } from "../../core/translation/NoTranslate";
import "./InboxTable.css";

interface InboxTableProps {
  items: readonly InboxRow[];
  openId?: string;
  /** The open case has a reply or a change that the server has not confirmed yet. */
  isLocked: boolean;
  onOpen: (id: string) => void;
}

export function InboxTable({ items, openId, isLocked, onOpen }: InboxTableProps) {
  return (
    <DataTable head={["Numer", "Kontakt", "Aplikacja i temat", "Stan"]}>
      {items.map(({ id, reference, name, email, application, topic, locale, status }) => (
        <tr key={id} className={id === openId ? "open" : undefined}>
          <td>
            <button
              type="button"
              className="button text"
              translate="no"
              aria-current={id === openId || undefined}
              disabled={isLocked && id !== openId}
              onClick={() => onOpen(id)}
            >
              {reference}
            </button>
          </td>
          <td className="wide" translate="no">
            <b>{name}</b>
            <small>
              <NoTranslate>{email}</NoTranslate>
            </small>
          </td>
          <td className="wide about">
            <span>{application}</span> · <span>{topic}</span>
            <small translate="no">{locale}</small>
          </td>
          <td className="side" translate="no">
            <b className={status === "NEW" ? "state new" : "state"}>{status}</b>
          </td>
        </tr>
      ))}
    </DataTable>
  );
}
