/*
 * Draws the trail from the home page to the current page; the home link is built in, so callers
 * leave it out of items.
 */
import { Fragment } from "react";
import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import "./SiteBreadcrumbs.css";

interface SiteBreadcrumbsProps {
  /** The last item is the current page. */
  items: readonly (readonly [path: string, label: string])[];
}

/**
 * With two items, index 0 passes the test 0 < 1 and becomes a link, while index 1 becomes plain
 * text marked as the current page. Paths serve as keys, so they must differ.
 */
export const SiteBreadcrumbs = ({ items }: SiteBreadcrumbsProps) => (
  <nav className="vx-crumbs vx-wide" aria-label="Ścieżka strony">
    <Link to="/">VovazEzozer</Link>
    {items.map(([path, label], index) => (
      <Fragment key={path}>
        <Icon name="ChevronRight" size={13} />
        {index < items.length - 1 ? (
          <Link to={path}>{label}</Link>
        ) : (
          <span aria-current="page">{label}</span>
        )}
      </Fragment>
    ))}
  </nav>
);
