import type { ReactNode } from "react";
import { Link } from "react-router";
import { hasScreen, isAppPath } from "../../core/addresses";

interface ScreenLinkProps {
  to?: string;
  /** The navigation state for the page, for example from `filterState`. */
  state?: object;
  /** The ID of the section to scroll to. */
  part?: string;
  className?: string;
  /** Shown after the children, but only if the app has the page. */
  ending?: ReactNode;
  children: ReactNode;
}

/** A link to a page. If the app has no such page, it renders a `div`. */
export function ScreenLink({ to, state, part, className, ending, children }: ScreenLinkProps) {
  if (!to || !isAppPath(to) || !hasScreen(to)) return <div className={className}>{children}</div>;
  return (
    <Link className={className} to={part ? `${to}#${part}` : to} state={state}>
      {children}
      {ending}
    </Link>
  );
}
