import { useRef } from "react";
import { Link, useLocation } from "react-router";
import { BrandLogo } from "../core/kit/BrandLogo";
import { Icon } from "../core/kit/Icon";
import { LanguageSelect } from "../core/locale/LanguageSelect";
import { LinkArrow } from "./blocks/LinkArrow";
import { MakerLinks } from "./MakerLinks";
import { signInPath } from "./signInPath";
import { useMenuDismiss } from "./useMenuDismiss";
import "./SiteHeader.css";

const navigationLinks = [
  { path: "/funkcje", label: "Funkcje" },
  { path: "/dla-kogo", label: "Dla kogo" },
  { path: "/aplikacja", label: "Aplikacja" },
  { path: "/cennik", label: "Cennik" },
  { path: "/baza-wiedzy", label: "Wiedza" },
  { path: "/kontakt", label: "Kontakt" },
];

export interface SiteHeaderProps {
  isMenuOpen: boolean;
  setMenuOpen: (isOpen: boolean) => void;
  openSearch: () => void;
}

export function SiteHeader({ isMenuOpen, setMenuOpen, openSearch }: SiteHeaderProps) {
  const { pathname } = useLocation();
  const navigation = useRef<HTMLElement>(null);
  const button = useRef<HTMLButtonElement>(null);
  useMenuDismiss(isMenuOpen, setMenuOpen, navigation, button);

  return (
    <header className="vx-header">
      <div className="vx-wide">
        <HomeLogo />
        <nav
          ref={navigation}
          id="vx-navigation"
          aria-label="Nawigacja główna"
          className={isMenuOpen ? "is-open" : undefined}
        >
          {navigationLinks.map(({ path, label }) => (
            <Link key={path} to={path} aria-current={path === pathname ? "page" : undefined}>
              {label}
            </Link>
          ))}
          <div className="vx-menu-only">
            <Link to={signInPath()}>Zaloguj się do VovazEzozer</Link>
            <DemoLink />
            <MakerLinks />
          </div>
        </nav>
        <div className="vx-header-actions">
          <LanguageSelect />
          <button
            type="button"
            className="icon-button vx-search-button"
            aria-label="Szukaj w serwisie"
            onClick={openSearch}
          >
            <Icon name="Search" size={20} />
          </button>
          <Link to={signInPath()} className="vx-sign-in">
            Zaloguj się
          </Link>
          <DemoLink />
          <button
            ref={button}
            type="button"
            className="icon-button vx-menu"
            aria-label={isMenuOpen ? "Zamknij menu" : "Otwórz menu"}
            aria-expanded={isMenuOpen}
            aria-controls="vx-navigation"
            onClick={() => setMenuOpen(!isMenuOpen)}
          >
            <Icon name={isMenuOpen ? "X" : "Menu"} />
          </button>
        </div>
      </div>
    </header>
  );
}

const HomeLogo = () => (
  <Link to="/">
    <BrandLogo small />
    <span className="visually-hidden"> — strona główna</span>
  </Link>
);

const DemoLink = () => (
  <Link to="/kontakt" className="button primary">
    Umów prezentację
    <LinkArrow />
  </Link>
);
