import type { ReactNode } from "react";
import { Icon } from "../../core/kit/Icon";
import { ScreenLink } from "../pieces/ScreenLink";
import "./DiscoverRow.css";

interface DiscoverRowProps {
  to: string;
  /** The icon at the end of a row that is a link. */
  sign?: "ChevronRight" | "ArrowUpRight";
  children: ReactNode;
}

/** A row that links to its page, if there is one. */
export function DiscoverRow({ to, sign, children }: DiscoverRowProps) {
  return (
    <li>
      <ScreenLink className="discover-row" to={to} ending={sign && <Icon name={sign} size={17} />}>
        {children}
      </ScreenLink>
    </li>
  );
}
