import type { ReactNode } from "react";
import { useHref } from "react-router";
import { apiOrigin } from "../api/client";

interface PageLinkProps {
  to: string;
  className?: string;
  children: ReactNode;
}

/**
 * A public page to read meanwhile: a form that is half filled in stays open beside it. The phone app
 * has one window, so there the phone's browser opens the page on the public server.
 */
export function PageLink({ to, ...link }: PageLinkProps) {
  return <a {...link} href={apiOrigin + useHref(to)} target="_blank" rel="noopener" />;
}
