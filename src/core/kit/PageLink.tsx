import type { ReactNode } from "react";
import { useHref } from "react-router";
import { apiOrigin } from "../api/client";

interface PageLinkProps {
  to: string;
  className?: string;
  children: ReactNode;
}

/**
 * A link that opens a public page in a new tab, so that an unfinished form stays open. The phone
 * app has no tabs: there the phone's browser opens the page on the public server.
 */
export function PageLink({ to, ...link }: PageLinkProps) {
  return <a {...link} href={apiOrigin + useHref(to)} target="_blank" rel="noopener" />;
}
