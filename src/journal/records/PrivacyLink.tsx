import { Link } from "react-router";
import { hasScreen } from "../../core/addresses";

const address = "/prywatnosc";

export function PrivacyLink({ children }: { children: string }) {
  if (!hasScreen(address)) return null;
  return (
    <Link className="button text" to={address}>
      {children}
    </Link>
  );
}
