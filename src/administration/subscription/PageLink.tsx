import { Link } from "react-router";
import { hasScreen } from "../../core/addresses";

interface PageLinkProps {
  to: string;
  children: string;
}

/** Words within a sentence that lead to a public page, beside what the user is about to order. */
export const PageLink = ({ to, children }: PageLinkProps) =>
  hasScreen(to) ? (
    <Link to={to} target="_blank">
      {children}
    </Link>
  ) : (
    <b>{children}</b>
  );
