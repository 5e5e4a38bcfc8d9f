import type { ReactNode } from "react";
import "./PageActions.css";
import "./PageHead.css";

interface PageHeadProps {
  title: ReactNode;
  /** The title is user text and is never translated. */
  plainTitle?: boolean;
  text?: ReactNode;
  /** A small line above the title. */
  overline?: string;
  children?: ReactNode;
}

/** The head of a screen, with its buttons. */
export function PageHead({ title, plainTitle, text, overline, children }: PageHeadProps) {
  return (
    <header className="page-head">
      {overline && <p className="eyebrow">{overline}</p>}
      <div>
        <h1 translate={plainTitle ? "no" : undefined}>{title}</h1>
        <div className="page-actions">{children}</div>
      </div>
      {text && <p className="lead">{text}</p>}
    </header>
  );
}
