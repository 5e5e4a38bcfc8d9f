import type { ReactNode } from "react";
import "./PageActions.css";
import "./TwoLineHead.css";

interface TwoLineHeadProps {
  /** A small line above the title. */
  overline: string;
  title: readonly [first: string, second: string];
  text: string;
  /** A picture, and the action buttons in a `page-actions`. */
  children?: ReactNode;
}

/**
 * The heading block of a screen that people arrive at. A title of two lines shares its height with
 * the text, so that the work begins higher; on a phone the text waits under the work.
 */
export function TwoLineHead({ overline, title, text, children }: TwoLineHeadProps) {
  return (
    <header className="two-line-head">
      <div>
        <p className="eyebrow">{overline}</p>
        <h1>
          {title[0]}
          <br />
          {title[1]}
        </h1>
      </div>
      <p className="lead">{text}</p>
      {children}
    </header>
  );
}
