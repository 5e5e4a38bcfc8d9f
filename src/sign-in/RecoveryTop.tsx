import { Link } from "react-router";
import { BrandLogo } from "../core/kit/BrandLogo";
import { MascotIllustration } from "../core/kit/MascotIllustration";

/** The logo and the mascot above the forms for password reset and e-mail confirmation. */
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
