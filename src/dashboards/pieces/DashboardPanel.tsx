import type { ReactNode } from "react";
import { Icon } from "../../core/kit/Icon";
import { PanelLink } from "./PanelLink";
import "./DashboardPanel.css";

interface DashboardPanelProps {
  title: ReactNode;
  icon?: string;
  /** Shown after the title: a short text, a number or a field. */
  beside?: ReactNode;
  /** The text of the link in the header. */
  action?: string;
  /** The address of that link; undefined for no link. */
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
