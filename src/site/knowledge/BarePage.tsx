import { type ReactNode, useRef } from "react";
import { Link } from "react-router";
import { BrandLogo } from "../../core/kit/BrandLogo";
import { useFocusOnNewScreen } from "../../core/kit/useFocusOnNewScreen";
import "./BarePage.css";

interface BarePageProps {
  /** Screen readers announce it when the page opens. */
  title: string;
  children: ReactNode;
}

/** A page for reading without the public site's header and footer, also in the phone app. */
export function BarePage({ title, children }: BarePageProps) {
  const main = useRef<HTMLElement>(null);
  useFocusOnNewScreen(main);
  return (
    <main ref={main} className="bare-page" tabIndex={-1} aria-label={title}>
      <Link to="/">
        <BrandLogo />
      </Link>
      {children}
    </main>
  );
}
