import type { ReactNode } from "react";
import { Link } from "react-router";
import { isNativeApp } from "../phone/platform";

/** A public page to read meanwhile: a form that is half filled in stays open beside it. */
export const PageLink = ({ to, children }: { to: string; children: ReactNode }) => (
  <Link to={to} target={isNativeApp ? undefined : "_blank"}>
    {children}
  </Link>
);
