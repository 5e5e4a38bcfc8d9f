/**
 * The addresses outside the signed-in application that have a screen. The router and the links to
 * these screens read this one list, so that no link leads nowhere.
 */
export const siteAddresses = ["/logowanie", "/odzyskaj"] as const;

export type SiteAddress = (typeof siteAddresses)[number];

export const hasScreen = (path: string) => siteAddresses.some((address) => address === path);
