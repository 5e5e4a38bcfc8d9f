import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";

const path = "/app/opinia";

interface AddReviewLinkProps {
  className: string;
  iconSize?: number;
}

/** Opens the visitor's own review, after signing in if necessary. */
export const AddReviewLink = ({ className, iconSize }: AddReviewLinkProps) => (
  <Link to={path} state={{ afterSignIn: path }} className={className}>
    <Icon name="Star" size={iconSize} />
    Dodaj opinię
  </Link>
);
