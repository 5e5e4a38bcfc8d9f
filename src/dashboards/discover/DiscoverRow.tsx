import type { ReactNode } from "react";
import { Link } from "react-router";
import { hasScreen } from "../../core/addresses";
import { Icon } from "../../core/kit/Icon";

interface DiscoverRowProps {
  to: string;
  /** The sign of a row that leads on. */
  sign?: "ChevronRight" | "ArrowUpRight";
  children: ReactNode;
}

/** A row that leads to its screen, where there is one. */
export function DiscoverRow({ to, sign, children }: DiscoverRowProps) {
  return (
    <li>
      {hasScreen(to) ? (
        <Link className="discover-row" to={to}>
          {children}
          {sign && <Icon name={sign} size={17} />}
        </Link>
      ) : (
        <div className="discover-row">{children}</div>
      )}
    </li>
  );
}
