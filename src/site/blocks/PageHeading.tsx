import type { ReactNode } from "react";

interface PageHeadingProps {
  /** A few words in capitals above the heading. */
  tag: string;
  title: string;
  /** The heading's second line. */
  accent?: string;
  lead?: string;
  children?: ReactNode;
}

/** The heading of a page of the public site. */
export const PageHeading = ({ tag, title, accent, lead, children }: PageHeadingProps) => (
  <>
    <p className="eyebrow">{tag}</p>
    <h1>
      {title} {accent && <em>{accent}</em>}
    </h1>
    {lead && <p className="vx-lead">{lead}</p>}
    {children}
  </>
);
