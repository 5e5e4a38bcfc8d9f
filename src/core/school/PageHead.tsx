import type { ReactNode } from "react";
import "./PageHead.css";

interface PageHeadProps {
  title: string;
  text?: string;
  /** A small line above the title. */
  overline?: string;
  children?: ReactNode;
}

/** The heading block of a screen, with its action buttons beside it. */
export function PageHead({ title, text, overline, children }: PageHeadProps) {
  return (
    <header className="page-head">
      <div>
        {overline && <p className="eyebrow">{overline}</p>}
        <h1>{title}</h1>
        {text && <p className="lead">{text}</p>}
      </div>
      <div className="page-actions">{children}</div>
    </header>
  );
}
