import type { ReactNode } from "react";
import { Icon } from "../../../core/kit/Icon";

interface DirectorChartPanelProps {
  title: string;
  icon: string;
  /** At the end of the head: the period, or what switches the chart. */
  chip?: ReactNode;
  children: ReactNode;
}

export function DirectorChartPanel({ title, icon, chip, children }: DirectorChartPanelProps) {
  return (
    <section className="dashboard-panel">
      <header>
        <Icon name={icon} size={20} />
        <h2>{title}</h2>
        {typeof chip === "string" ? <span className="panel-period">{chip}</span> : chip}
      </header>
      {children}
    </section>
  );
}
