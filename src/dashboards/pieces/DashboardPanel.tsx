import type { ReactNode } from "react";
import { Icon } from "../../core/kit/Icon";
import { PanelLink } from "./PanelLink";
import "./DashboardPanel.css";

interface DashboardPanelProps {
  title: ReactNode;
  icon?: string;
  /** What follows the title: a few words in small print, a count or a choice. */
  beside?: ReactNode;
  /** The words of the link in the panel's head. */
  action?: string;
  /** Where that link leads; without it there is none. */
  to?: string;
  className?: string;
  children: ReactNode;
}

export function DashboardPanel(props: DashboardPanelProps) {
  const { title, icon, beside, action = "Zobacz wszystkie", to, className = "", children } = props;
  return (
    <section className={`dashboard-panel ${className}`.trim()}>
      <header>
        {icon && <Icon name={icon} size={20} />}
        <h2>{title}</h2>
        {typeof beside === "string" ? <span className="muted">{beside}</span> : beside}
        {to && <PanelLink to={to}>{action}</PanelLink>}
      </header>
      {children}
    </section>
  );
}
