import type { ReactNode } from "react";
import { Icon } from "./Icon";

interface EmptyStateProps {
  title?: ReactNode;
  text?: string;
  /** A way on from here. */
  children?: ReactNode;
}

export function EmptyState({
  title = "Jeszcze nic tu nie ma",
  text = "Nowe informacje pojawią się w tym miejscu.",
  children,
}: EmptyStateProps) {
  return (
    <div className="empty">
      <Icon name="Inbox" size={42} />
      <h3>{title}</h3>
      <p>{text}</p>
      {children}
    </div>
  );
}
