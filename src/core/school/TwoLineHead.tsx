import type { ReactNode } from "react";
import "./PageActions.css";
import "./TwoLineHead.css";

interface TwoLineHeadProps {
  /** A small line above the title. */
  overline: string;
  title: readonly [first: string, second: string];
  text: string;
  /** A picture, and the buttons in an element with the class `page-actions`. */
  children?: ReactNode;
}

/**
 * The head of a start screen. Its two-line title stands beside the text, so that the content starts
 * higher; on a phone the text comes after the content.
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
