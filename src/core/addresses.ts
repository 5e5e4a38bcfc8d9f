import { stripLocalePrefix } from "./locale/locale";
import { isNativeApp } from "./phone/platform";

/** The pages of the public site, which name the window and describe themselves. */
export const publicPages = [
  "/dla-kogo",
  "/dla/:id",
  "/",
  "/jak-to-dziala",
  "/aplikacja",
  "/pobierz",
  "/bezpieczenstwo",
  "/wdrozenie",
  "/o-nas",
  "/funkcje",
  "/funkcje/:id",
  "/opinie",
  "/baza-wiedzy",
  "/wiedza/:slug",
  "/pomoc",
  "/cennik",
  "/kontakt",
  "/regulamin",
  "/prywatnosc",
  "/cookies",
  "/odstapienie",
] as const;

/**
 * The addresses outside the signed-in application that have a screen. The router and the links to
 * these screens read this one list, so that no link leads nowhere.
 */
export const siteAddresses = [
  ...publicPages,
  "/start",
  "/logowanie",
  "/odzyskaj",
  "/rejestracja",
  "/potwierdz",
  "/usuwanie-konta",
  "/tablica/:id",
] as const;

export type SiteAddress = (typeof siteAddresses)[number];

/** Whether a path, without its language, fits an address such as `/wiedza/:slug`, as the router reads it. */
export const fitsAddress = (address: string, path: string) =>
  new RegExp(`^${address.replace(/\/\*$/, "(/.*)?").replace(/:\w+/g, "[^/]+")}/?$`, "i").test(path);

/** Whether the page at a path belongs to the public site, as that for unknown addresses does. */
export function isPublicPage(path: string): boolean {
  const address = siteAddresses.find((one) => fitsAddress(one, path));
  return !address || publicPages.some((page) => page === address);
}

const authPages = ["/pomoc", "/logowanie", "/rejestracja", "/potwierdz", "/odzyskaj"];

/** Sign-in, help and articles, which stand outside the public site's own frame. */
export const isAuthPage = (path: string) => authPages.includes(path) || path.startsWith("/wiedza/");

/** Pages of the public site in whose place the phone app shows its own start screen. */
export const phoneStarts: readonly string[] = isNativeApp ? ["/", "/cennik", "/pobierz"] : [];

/** The first parts of the addresses under `/app` that have a screen. */
const appScreens = new Set<string>();

/** Called by the frame, which alone knows its screens. */
export function openAppScreens(addresses: readonly string[]): void {
  for (const address of addresses) appScreens.add(address.split("/")[0] ?? "");
}

/** Whether a link to the path would lead anywhere. */
export function hasScreen(path: string): boolean {
  const [page = ""] = path.split(/[?#]/);
  const [, area, screen] = page.split("/");
  if (area === "app" && screen) return appScreens.has(screen);
  return phoneStarts.includes(page) || siteAddresses.some((address) => fitsAddress(address, page));
}

/** Whether a path, without its language, belongs to the signed-in application. */
export const isAppPath = (path: string) => path === "/app" || path.startsWith("/app/");

/** Whether the window shows the signed-in application now. */
export const isInsideAppArea = () => isAppPath(stripLocalePrefix(location.pathname));

const appLink = /^\/(?:en\/)?app\/[a-z0-9/_-]*(?:\?[^#\r\n]*)?$/;

/** The guard of links that come from the server: a screen of the application, or nothing. */
export const appLinkOrNull = (value: unknown): string | null =>
  typeof value === "string" && value.length <= 300 && appLink.test(value) ? value : null;
