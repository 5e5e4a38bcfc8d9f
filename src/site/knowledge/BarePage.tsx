import type { ReactNode } from "react";
import { Link } from "react-router";
import { BrandLogo } from "../../core/kit/BrandLogo";
import "./BarePage.css";

/** A page to read that the phone app has, too, without the public site around it. */
export const BarePage = ({ children }: { children: ReactNode }) => (
  <main className="bare-page">
    <Link to="/">
      <BrandLogo />
    </Link>
    {children}
  </main>
);
