import { Icon } from "./Icon";

interface EmptyStateProps {
  title?: string;
  text?: string;
}

export function EmptyState({
  title = "Jeszcze nic tu nie ma",
  text = "Nowe informacje pojawią się w tym miejscu.",
}: EmptyStateProps) {
  return (
    <div className="empty">
      <Icon name="Inbox" size={42} />
      <h3>{title}</h3>
      <p>{text}</p>
    </div>
  );
}
