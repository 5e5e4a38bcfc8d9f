import { Link } from "react-router";
import { BrandLogo } from "../core/kit/BrandLogo";
import { MascotIllustration } from "../core/kit/MascotIllustration";

/** Stands above the card of a page that a mail leads to. */
export function RecoveryTop() {
  return (
    <div className="recovery-top">
      <Link to="/">
        <BrandLogo />
      </Link>
      <MascotIllustration />
    </div>
  );
}
