import { Icon } from "../../core/kit/Icon";

/** Shows whether a message was read. `unread` is the text if it was not. */
export function Receipt({ isRead, unread }: { isRead: boolean; unread: string }) {
  return (
    <span className="receipt">
      <Icon name={isRead ? "CheckCheck" : "Check"} size={15} />
      {isRead ? "Przeczytano" : unread}
    </span>
  );
}
