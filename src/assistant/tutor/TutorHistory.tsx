import { Icon } from "../../core/kit/Icon";
import type { AiConversationSummary } from "./tutor";

interface TutorHistoryProps {
  items: readonly AiConversationSummary[];
  openId: string;
  disabled: boolean;
  onNew: () => void;
  onOpen: (id: string) => void;
}

/** The user's earlier conversations, which only the user can read. */
export function TutorHistory({ items, openId, disabled, onNew, onOpen }: TutorHistoryProps) {
  return (
    <aside className="tutor-history">
      <button type="button" className="button" disabled={disabled} onClick={onNew}>
        <Icon name="Plus" size={18} />
        Nowa rozmowa
      </button>
      <h2>Twoje rozmowy</h2>
      <ul>
        {items.map(({ id, title }) => (
          <li key={id}>
            <button
              type="button"
              aria-current={id === openId || undefined}
              disabled={disabled}
              onClick={() => onOpen(id)}
            >
              <Icon name="MessageCircle" size={18} />
              <span translate="no">{title}</span>
            </button>
          </li>
        ))}
      </ul>
      <p className="muted">
        <Icon name="LockKeyhole" size={16} />
        Historia jest prywatna. Rodzic nie otrzymuje zapisu rozmowy dziecka. Zgłoszenie pomocy
        przekazujesz osobno.
      </p>
    </aside>
  );
}
