import type { ReactNode } from "react";
import { Link } from "react-router";
import { appLinkOrNull, hasScreen } from "../../core/addresses";

interface ScreenLinkProps {
  to?: string;
  /** What the screen is to begin with; see `narrowedTo`. */
  state?: object;
  className?: string;
  /** Only a link ends with it. */
  ending?: ReactNode;
  children: ReactNode;
}

/** What leads to a screen, where the application has it; else it is plain. */
export function ScreenLink({ to, state, className, ending, children }: ScreenLinkProps) {
  const path = appLinkOrNull(to);
  if (!path || !hasScreen(path)) return <div className={className}>{children}</div>;
  return (
    <Link className={className} to={path} state={state}>
      {children}
      {ending}
    </Link>
  );
}
