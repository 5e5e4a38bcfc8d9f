/*
 * Wraps its content in a list item with a link, so it belongs directly inside a `ul` or `ol`.
 */
import type { ReactNode } from "react";
import { Icon } from "../../core/kit/Icon";
import { ScreenLink } from "../pieces/ScreenLink";
import "./DiscoverRow.css";

/**
 * Without `endIcon`, `ending` is undefined and this component adds no icon of its own.
 */
interface DiscoverRowProps {
  to: string;
  endIcon?: "ChevronRight" | "ArrowUpRight";
  children: ReactNode;
}

/** A row of a list that links to a page. */
export function DiscoverRow({ to, endIcon, children }: DiscoverRowProps) {
  return (
    <li>
      <ScreenLink
        className="discover-row"
        to={to}
        ending={endIcon && <Icon name={endIcon} size={17} />}
      >
        {children}
      </ScreenLink>
    </li>
  );
}
