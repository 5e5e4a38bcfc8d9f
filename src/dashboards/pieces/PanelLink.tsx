import type { ReactNode } from "react";
import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import "./PanelLink.css";

interface PanelLinkProps {
  to: string;
  /** The navigation state for the page. */
  state?: object;
  /** Shown after the text. */
  icon?: string;
  children: ReactNode;
}

/** A link from a panel to the page with everything that the panel summarises. */
export function PanelLink({ to, state, icon = "ArrowRight", children }: PanelLinkProps) {
  return (
    <Link className="panel-link" to={to} state={state}>
      {children}
      <Icon name={icon} size={15} />
    </Link>
  );
}
