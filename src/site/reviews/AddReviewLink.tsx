import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";

const path = "/app/opinia";

interface AddReviewLinkProps {
  className: string;
  iconSize?: number;
}

/** Leads to the reader's own review, also when they have to sign in on the way. */
export const AddReviewLink = ({ className, iconSize }: AddReviewLinkProps) => (
  <Link to={path} state={{ afterSignIn: path }} className={className}>
    <Icon name="Star" size={iconSize} />
    Dodaj opinię
  </Link>
);
