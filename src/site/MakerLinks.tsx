import { Icon } from "../core/kit/Icon";
import { useLocale } from "../core/locale/LocaleProvider";
import { makerEnterpriseSiteUrl, makerSiteUrl } from "./siteSettings";

/** Links to the sites of the company that makes this product. */
export function MakerLinks() {
  return (
    <>
      <a href={makerSiteUrl(useLocale())}>
        <Icon name="ArrowLeft" size={17} />
        Strona Corvanta
      </a>
      <a href={makerEnterpriseSiteUrl}>
        Corvanta dla firm
        <Icon name="ArrowUpRight" size={15} />
      </a>
    </>
  );
}
