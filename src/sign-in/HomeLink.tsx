import { Link } from "react-router";
import { Icon } from "../core/kit/Icon";

/** Leads back to the public site. */
export const HomeLink = () => (
  <Link to="/" className="button text home-link">
    <Icon name="ArrowLeft" size={19} />
    Strona główna
  </Link>
);
