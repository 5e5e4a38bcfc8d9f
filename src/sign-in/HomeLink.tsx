import { Link } from "react-router";
import { hasScreen } from "../core/addresses";
import { Icon } from "../core/kit/Icon";

/** The way back to the public site, where there is one. */
export function HomeLink() {
  if (!hasScreen("/")) return null;
  return (
    <Link to="/" className="button text">
      <Icon name="ArrowLeft" size={19} />
      Strona główna
    </Link>
  );
}
