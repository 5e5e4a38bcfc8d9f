import type { Locale } from "../core/locale/locale";

export const contactEmail: string = import.meta.env.VITE_CONTACT_EMAIL;

const { VITE_MAKER_SITE, VITE_MAKER_SITE_EN } = import.meta.env;

export const makerSiteUrl = (locale: Locale): string =>
  locale === "en" ? VITE_MAKER_SITE_EN : VITE_MAKER_SITE;

export const makerEnterpriseSiteUrl: string = import.meta.env.VITE_MAKER_ENTERPRISE_SITE;
