import { stripLocalePrefix } from "./locale/locale";
import { isNativeApp } from "./phone/platform";

/** The public pages that have their own window title and description. */
const publicPages = [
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
 * The addresses outside the signed-in application that have a screen. Router and links both read
 * this list, so no link is dead.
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

/**
 * Whether a path without its language prefix matches an address such as `/wiedza/:slug`, by the
 * router's rules.
 */
export const matchesAddress = (address: string, path: string) =>
  new RegExp(`^${address.replace(/\/\*$/, "(/.*)?").replace(/:\w+/g, "[^/]+")}/*$`, "i").test(
    decoded(path),
  );

function decoded(path: string): string {
  try {
    return decodeURI(path);
  } catch {
    // The router doesn't decode a path with an invalid `%` either.
    return path;
  }
}

/**
 * Whether the page at a path belongs to the public site. The page for unknown addresses does, too.
 */
export function isPublicPage(path: string): boolean {
  const address = siteAddresses.find((one) => matchesAddress(one, path));
  return !address || publicPages.some((page) => page === address);
}

const signInLayoutPages = [
  "/pomoc",
  "/wiedza/:slug",
  "/logowanie",
  "/rejestracja",
  "/potwierdz",
  "/odzyskaj",
];

/**
 * Whether a page has the layout of the sign-in pages, not the public site's. Help and articles have
 * it, too.
 */
export const hasSignInLayout = (path: string) =>
  signInLayoutPages.some((page) => matchesAddress(page, path));

/** In the phone app, these public pages redirect to its start screen. */
export const phoneStartPaths: readonly string[] = isNativeApp ? ["/", "/cennik", "/pobierz"] : [];

/** The first path segments under `/app` that have a screen. */
const appScreens = new Set<string>();

/** Called by the frame, which knows the screens. */
export function registerAppScreens(addresses: readonly string[]): void {
  for (const address of addresses) appScreens.add(address.split("/")[0] ?? "");
}

/** Whether a screen exists for the path. */
export function hasScreen(path: string): boolean {
  const [page = ""] = path.split(/[?#]/);
  const [, area, screen] = page.split("/");
  if (area === "app" && screen) return appScreens.has(screen);
  return siteAddresses.some((address) => matchesAddress(address, page));
}

/** Whether a path without its language prefix belongs to the signed-in application. */
export const isAppPath = (path: string) => path === "/app" || path.startsWith("/app/");

/** Whether the window currently shows the signed-in application. */
export const isInsideAppArea = () => isAppPath(stripLocalePrefix(location.pathname));

const appLink = /^\/(?:en\/)?app\/[a-z0-9/_-]*(?:\?[^#\r\n]*)?$/;

/**
 * Checks a link from the server: returns it if it is a path under `/app` or `/en/app`, otherwise
 * null.
 */
export const appLinkOrNull = (value: unknown): string | null =>
  typeof value === "string" && value.length <= 300 && appLink.test(value) ? value : null;
