import type { ReactNode } from "react";
import { Link } from "react-router";
import { isNativeApp } from "../phone/platform";

interface PageLinkProps {
  to: string;
  className?: string;
  children: ReactNode;
}

/** A public page to read meanwhile: a form that is half filled in stays open beside it. */
export const PageLink = (link: PageLinkProps) => (
  <Link {...link} target={isNativeApp ? undefined : "_blank"} />
);
