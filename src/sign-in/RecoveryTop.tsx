import { Link } from "react-router";
import { BrandLogo } from "../core/kit/BrandLogo";
import { MascotIllustration } from "../core/kit/MascotIllustration";

/** The head of pages that e-mails link to. */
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
