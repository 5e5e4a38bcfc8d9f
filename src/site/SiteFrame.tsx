import type { ReactNode, Ref } from "react";
import { SiteHeader, type SiteHeaderProps } from "./SiteHeader";
import "./site.css";
import "./SiteFrame.css";

interface SiteFrameProps {
  main?: Ref<HTMLElement>;
  /** The page's title, which screen readers announce when the page opens. */
  title?: string;
  header: SiteHeaderProps;
  children: ReactNode;
  /** Content at the end of the page. */
  below?: ReactNode;
}

/** The public site's header with a page below it. */
export const SiteFrame = ({ main, title, header, children, below }: SiteFrameProps) => (
  <div className="vx-site">
    <a className="vx-skip" href="#vx-main">
      Przejdź do treści
    </a>
    <SiteHeader {...header} />
    <main ref={main} id="vx-main" className="vx-main" tabIndex={-1} aria-label={title}>
      {children}
    </main>
    {below}
  </div>
);
