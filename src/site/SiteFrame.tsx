import type { ReactNode } from "react";
import { SiteHeader, type SiteHeaderProps } from "./SiteHeader";
import "./site.css";
import "./SiteFrame.css";

interface SiteFrameProps {
  header: SiteHeaderProps;
  children: ReactNode;
  /** Content at the end of the page. */
  below?: ReactNode;
}

/** The public site's header with a page below it. */
export const SiteFrame = ({ header, children, below }: SiteFrameProps) => (
  <div className="vx-site">
    <a className="vx-skip" href="#vx-main">
      Przejdź do treści
    </a>
    <SiteHeader {...header} />
    <main id="vx-main" className="vx-main" tabIndex={-1}>
      {children}
    </main>
    {below}
  </div>
);
