import { Icon } from "../../core/kit/Icon";

/** Whether a message was read, in the words of its place. */
export function Receipt({ isRead, unread }: { isRead: boolean; unread: string }) {
  return (
    <span className="receipt">
      <Icon name={isRead ? "CheckCheck" : "Check"} size={15} />
      {isRead ? "Przeczytano" : unread}
    </span>
  );
}
