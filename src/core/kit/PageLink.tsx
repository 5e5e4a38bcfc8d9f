import type { ReactNode } from "react";
import { Link } from "react-router";
import { hasScreen } from "../addresses";
import { isNativeApp } from "../phone/platform";

/** A public page to read meanwhile: a form that is half filled in stays open beside it. */
export function PageLink({ to, children }: { to: string; children: ReactNode }) {
  if (!hasScreen(to)) return <b>{children}</b>;
  return (
    <Link to={to} target={isNativeApp ? undefined : "_blank"}>
      {children}
    </Link>
  );
}
