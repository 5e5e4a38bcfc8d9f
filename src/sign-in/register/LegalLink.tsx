import type { ReactNode } from "react";
import { Link } from "react-router";
import { hasScreen } from "../../core/addresses";
import { isNativeApp } from "../../core/phone/platform";

/** A document to read before agreeing to it; a form that is half filled in stays open beside it. */
export function LegalLink({ to, children }: { to: string; children: ReactNode }) {
  if (!hasScreen(to)) return <b>{children}</b>;
  return (
    <Link to={to} target={isNativeApp ? undefined : "_blank"}>
      {children}
    </Link>
  );
}
