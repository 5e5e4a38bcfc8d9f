// Must come before the hero's styles, which override it.
import "../../src/site/site.css";
import { loadIcons } from "../../src/core/kit/Icon";
import type { Locale } from "../../src/core/locale/locale";
import { SiteHomeHero } from "../../src/site/home/SiteHomeHero";
import { SiteFrame } from "../../src/site/SiteFrame";
import { drawTop } from "./drawTop";

export { styles } from "./styles";

await loadIcons();
const wait = () => {};

export const draw = (locale: Locale) =>
  drawTop(
    "/",
    <SiteFrame header={{ isMenuOpen: false, setMenuOpen: wait, openSearch: wait }}>
      <SiteHomeHero />
    </SiteFrame>,
    locale,
  );
