import type { ReactNode } from "react";
import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import "./PanelLink.css";

interface PanelLinkProps {
  to: string;
  /** What the screen is to begin with. */
  state?: object;
  /** After the words. */
  icon?: string;
  children: ReactNode;
}

/** The way from a panel to the whole of what it shows. */
export function PanelLink({ to, state, icon = "ArrowRight", children }: PanelLinkProps) {
  return (
    <Link className="panel-link" to={to} state={state}>
      {children}
      <Icon name={icon} size={15} />
    </Link>
  );
}
