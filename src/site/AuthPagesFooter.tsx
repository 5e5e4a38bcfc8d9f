import { useEffect, useRef, useState } from "react";
import { Link, useLocation } from "react-router";
import { hasSignInLayout } from "../core/addresses";
import { loadIcons } from "../core/kit/Icon";
import { lazyPart } from "../core/loading/lazyPart";
import { isNativeApp } from "../core/phone/platform";
import { useSiteLabels } from "./blocks/useSiteLabels";
import "./AuthPagesFooter.css";

const SiteFooter = lazyPart(async () => {
  const [{ SiteFooter }] = await Promise.all([import("./SiteFooter"), loadIcons()]);
  return SiteFooter;
});

/** The public site's footer for the sign-in pages; the phone app shows a few links instead. */
export function AuthPagesFooter() {
  const { pathname } = useLocation();
  if (!hasSignInLayout(pathname)) return null;
  return isNativeApp ? <PhoneFooter /> : <LazyFooter />;
}

const phoneLinks = [
  { path: "/pomoc", label: "Pomoc" },
  { path: "/prywatnosc", label: "Polityka prywatności" },
  { path: "/regulamin", label: "Regulamin" },
];

function PhoneFooter() {
  const labelOf = useSiteLabels();
  return (
    <footer className="start-footer">
      {phoneLinks.map(({ path, label }) => (
        <Link key={path} to={path}>
          {labelOf(label)}
        </Link>
      ))}
    </footer>
  );
}

/** Loads the footer only when the user scrolls down or presses Tab, since most just sign in. */
function LazyFooter() {
  const container = useRef<HTMLDivElement>(null);
  const [isNear, setNear] = useState(false);

  useEffect(() => {
    if (isNear || !container.current) return;
    const observer = new IntersectionObserver(
      (entries) => entries.some(({ isIntersecting }) => isIntersecting) && setNear(true),
      // The footer starts at the bottom edge of the window, which would already count as visible.
      { rootMargin: "0px 0px -2px 0px" },
    );
    observer.observe(container.current);
    const loadOnTab = ({ key }: KeyboardEvent) => {
      if (key === "Tab") setNear(true);
    };
    document.addEventListener("keydown", loadOnTab);
    return () => {
      observer.disconnect();
      document.removeEventListener("keydown", loadOnTab);
    };
  }, [isNear]);

  return (
    <div ref={container} className="vx-site auth-pages-footer">
      {isNear && <SiteFooter />}
    </div>
  );
}
