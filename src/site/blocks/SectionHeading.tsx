/*
 * Lays out the heading of a section, with an optional tag, text, link and extra content around the
 * one required part, the title.
 */
import type { ReactNode } from "react";
import { Link } from "react-router";
import { LinkArrow } from "./LinkArrow";
import "./SectionHeading.css";

interface SectionHeadingProps {
  /** A few words in capitals above the title. */
  tag?: string;
  /**
   * Accepts markup as well as plain text, and is placed inside an h2, so it should hold inline
   * content.
   */
  title: ReactNode;
  text?: string;
  /**
   * The path comes first and goes to the router; the label second.
   */
  link?: readonly [path: string, label: string];
  /** Content beside the heading. */
  children?: ReactNode;
}

export const SectionHeading = ({ tag, title, text, link, children }: SectionHeadingProps) => (
  <div className="vx-heading">
    <div>
      {tag && <p className="eyebrow">{tag}</p>}
      <h2>{title}</h2>
      {text && <p>{text}</p>}
    </div>
    {link && (
      <Link to={link[0]} className="vx-text-link">
        {link[1]}
        <LinkArrow />
      </Link>
    )}
    {children}
  </div>
);
