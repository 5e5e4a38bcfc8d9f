import type { ReactNode } from "react";
import { Link } from "react-router";
import { appLinkOrNull, hasScreen } from "../../core/addresses";

interface ScreenLinkProps {
  to?: string;
  /** What the screen is to begin with; see `narrowedTo`. */
  state?: object;
  /** The id of the part of the screen where it is to begin; see `useAnchor`. */
  part?: string;
  className?: string;
  /** Only a link ends with it. */
  ending?: ReactNode;
  children: ReactNode;
}

/** What leads to a screen, where the application has it; else it is plain. */
export function ScreenLink({ to, state, part, className, ending, children }: ScreenLinkProps) {
  const path = appLinkOrNull(to);
  if (!path || !hasScreen(path)) return <div className={className}>{children}</div>;
  return (
    <Link className={className} to={part ? `${path}#${part}` : path} state={state}>
      {children}
      {ending}
    </Link>
  );
}
