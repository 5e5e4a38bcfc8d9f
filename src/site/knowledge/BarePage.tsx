import type { ReactNode } from "react";
import { Link } from "react-router";
import { BrandLogo } from "../../core/kit/BrandLogo";
import "./BarePage.css";

/** A page for reading without the public site's header and footer, also in the phone app. */
export const BarePage = ({ children }: { children: ReactNode }) => (
  <main className="bare-page">
    <Link to="/">
      <BrandLogo />
    </Link>
    {children}
  </main>
);
