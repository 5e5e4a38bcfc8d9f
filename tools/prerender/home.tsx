// Must come before the hero's styles, which override it.
import "../../src/site/site.css";
import { loadIcons } from "../../src/core/kit/Icon";
import type { Locale } from "../../src/core/locale/locale";
import { SiteHomeHero } from "../../src/site/home/SiteHomeHero";
import { SiteFrame } from "../../src/site/SiteFrame";
import { renderTop } from "./renderTop";

// The styles of everything that this file imports.
export { styles } from "./styles";

await loadIcons();
const noop = () => {};

export const render = (locale: Locale) =>
  renderTop(
    "/",
    <SiteFrame header={{ isMenuOpen: false, setMenuOpen: noop, openSearch: noop }}>
      <SiteHomeHero />
    </SiteFrame>,
    locale,
  );
