import type { ReactNode } from "react";
import { PanelLink } from "../pieces/PanelLink";

interface HubPanelProps {
  overline: string;
  title: string;
  action: string;
  to: string;
  children: ReactNode;
}

/** A panel of the start page `SchoolHub`, with a link to the screen that shows more. */
export function HubPanel({ overline, title, action, to, children }: HubPanelProps) {
  return (
    <section className="card hub-panel">
      <header>
        <div>
          <p className="eyebrow">{overline}</p>
          <h2>{title}</h2>
        </div>
        <PanelLink to={to} icon="ArrowUpRight">
          {action}
        </PanelLink>
      </header>
      {children}
    </section>
  );
}
