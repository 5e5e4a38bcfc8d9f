import type { ReactNode } from "react";
import { Icon } from "./Icon";
import type { IconName } from "./iconRegistry";

interface EmptyStateProps {
  icon?: IconName;
  title?: ReactNode;
  text?: string;
  /** A button or link for what to do next. */
  children?: ReactNode;
}

export function EmptyState({
  icon = "Inbox",
  title = "Jeszcze nic tu nie ma",
  text = "Nowe informacje pojawią się w tym miejscu.",
  children,
}: EmptyStateProps) {
  return (
    <div className="empty" tabIndex={-1}>
      <Icon name={icon} size={42} />
      <h3>{title}</h3>
      <p>{text}</p>
      {children}
    </div>
  );
}
