import { type ReactNode, useEffect, useRef, useState } from "react";
import { useLocation } from "react-router";
import { useFocusOnNewScreen } from "../core/kit/useFocusOnNewScreen";
import { lazyPart } from "../core/loading/lazyPart";
import { useAfterFirstPaint } from "../core/loading/useAfterFirstPaint";
import { useLocale } from "../core/locale/LocaleProvider";
import { usePageMeta } from "../core/translation/usePageMeta";
import { useUiText } from "../core/translation/useUiText";
import { findPageMeta, unknownPageMeta } from "./pageMeta";
import { SiteFooter } from "./SiteFooter";
import { SiteFrame } from "./SiteFrame";
import { scrollToFragment } from "./scrollToFragment";
import { useSameAddressLinks } from "./useSameAddressLinks";
import { useScrollReveal } from "./useScrollReveal";
import "./SiteLayout.css";

const SiteSearchDialog = lazyPart(
  async () => (await import("./SiteSearchDialog")).SiteSearchDialog,
);

/**
 * Later pages render at once: the browser can return to the old scroll position after Back only if
 * the page is long enough by then.
 */
let isFirstPage = true;

interface SiteLayoutProps {
  /** The start of the page, rendered before the rest. */
  top?: ReactNode;
  children: ReactNode;
}

/** The header, footer and other parts around every page of the public site. */
export function SiteLayout({ top, children }: SiteLayoutProps) {
  const { pathname, hash } = useLocation();
  const locale = useLocale();
  const uiText = useUiText();
  const [isMenuOpen, setMenuOpen] = useState(false);
  const [isSearchOpen, setSearchOpen] = useState(false);
  const main = useRef<HTMLElement>(null);
  const isAfterFirstPaint = useAfterFirstPaint();
  const [isFirst] = useState(isFirstPage);
  const isRestShown = isAfterFirstPaint || !top || !isFirst;
  useScrollReveal(isRestShown ? pathname : "");

  const [title, description] = findPageMeta(pathname, locale) ?? unknownPageMeta.map(uiText);
  usePageMeta(pathname, title ?? "", description ?? "");

  // biome-ignore lint/correctness/useExhaustiveDependencies: it must run whenever another page opens.
  useEffect(() => {
    setMenuOpen(false);
    if (!hash) window.scrollTo({ top: 0, left: 0, behavior: "instant" });
  }, [pathname, hash, locale]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: as above.
  useEffect(() => {
    if (isRestShown && hash) scrollToFragment(hash);
  }, [pathname, hash, locale, isRestShown]);
  useEffect(() => {
    isFirstPage = false;
  }, []);
  useEffect(() => {
    if (!isSearchOpen) return;
    // On a bad network, the search may load late. It must not open while the user types elsewhere.
    const cancel = ({ target }: FocusEvent) => {
      if (target instanceof Element && !target.closest("dialog")) setSearchOpen(false);
    };
    document.addEventListener("focusin", cancel);
    return () => document.removeEventListener("focusin", cancel);
  }, [isSearchOpen]);
  useSameAddressLinks(() => setMenuOpen(false));
  useFocusOnNewScreen(main);

  return (
    <SiteFrame
      main={main}
      title={title}
      header={{ isMenuOpen, setMenuOpen, openSearch: () => setSearchOpen(true) }}
      below={
        <>
          {isRestShown && <SiteFooter />}
          {isSearchOpen && <SiteSearchDialog close={() => setSearchOpen(false)} />}
        </>
      }
    >
      {top}
      {isRestShown && children}
    </SiteFrame>
  );
}
