import type { ReactNode } from "react";
import { Link } from "react-router";
import { appLinkOrNull, hasScreen } from "../../core/addresses";

interface ServerLinkProps {
  to?: string;
  className?: string;
  /** Only a link ends with it. */
  ending?: ReactNode;
  children: ReactNode;
}

/** A row that leads where the school says, if that is a screen of the application; else it is plain. */
export function ServerLink({ to, className, ending, children }: ServerLinkProps) {
  const path = appLinkOrNull(to);
  if (!path || !hasScreen(path)) return <div className={className}>{children}</div>;
  return (
    <Link className={className} to={path}>
      {children}
      {ending}
    </Link>
  );
}
