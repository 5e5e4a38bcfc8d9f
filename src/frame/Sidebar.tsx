import { type Ref, useEffect, useRef } from "react";
import { Link, useLocation } from "react-router";
import { BrandLogo } from "../core/kit/BrandLogo";
import { Icon } from "../core/kit/Icon";
import { MascotIllustration } from "../core/kit/MascotIllustration";
import { useSchool } from "../core/school/SchoolContext";
import { MenuLink } from "./MenuLink";
import { menuGroups } from "./menuGroups";
import { SidebarUser } from "./SidebarUser";
import "./Sidebar.css";

interface SidebarProps {
  ref: Ref<HTMLElement>;
  isOpen: boolean;
  signOut: () => Promise<void>;
}

export function Sidebar({ ref, isOpen, signOut }: SidebarProps) {
  const { b } = useSchool();
  const { user, school } = b;
  const menu = useMenuAtCurrentScreen();

  return (
    <aside ref={ref} className={isOpen ? "sidebar open" : "sidebar"} tabIndex={-1}>
      <Link to="/" className="sidebar-logo">
        <BrandLogo small />
      </Link>
      <div className="sidebar-school">
        <Icon name="School" size={18} />
        <div>
          <b translate="no" title={school.name}>
            {school.name}
          </b>
          <small>{`Rok szkolny ${school.settings.year}`}</small>
        </div>
      </div>
      <nav ref={menu} aria-label="Menu szkoły">
        {menuGroups(b).map(({ title, keys }) => (
          <section key={title}>
            <h2>{title}</h2>
            <ul>
              {keys.map((key) => (
                <li key={key}>
                  <MenuLink screen={key} />
                </li>
              ))}
            </ul>
          </section>
        ))}
      </nav>
      <div className="sidebar-note" aria-hidden="true">
        <p>
          {user.role === "STUDENT"
            ? "Ucz się. Odkrywaj. Bądź sobą."
            : "Razem budujemy lepsze jutro"}
        </p>
        <MascotIllustration />
      </div>
      <SidebarUser signOut={signOut} />
    </aside>
  );
}

/** Scrolls the current screen's link into view, since the menu can be longer than the window. */
function useMenuAtCurrentScreen() {
  const { pathname } = useLocation();
  const menu = useRef<HTMLElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the address decides the current link.
  useEffect(() => {
    menu.current?.querySelector("[aria-current]")?.scrollIntoView({ block: "nearest" });
  }, [pathname]);
  return menu;
}
