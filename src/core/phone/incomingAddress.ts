import { stripLocalePrefix } from "../locale/locale";
import { readAddress } from "../text/readAddress";

/** The only screens that links in mails and on login cards can open in the app. */
const allowedPaths = ["/potwierdz", "/odzyskaj", "/logowanie"];
/** The app's own scheme, as in `vovazezozer://auth/logowanie`. */
const ownScheme = /^vovazezozer:(?=\/\/)/i;

/** The app's path for a link from outside. Undefined unless it leads to one of `allowedPaths`. */
export function incomingAddress(link: string): string | undefined {
  // Older web views can't parse the host of an unknown scheme.
  const address = readAddress(link.replace(ownScheme, "https:"));
  if (!address) return undefined;
  const { protocol, hostname, pathname, search } = address;
  const host = ownScheme.test(link) ? "auth" : new URL(import.meta.env.VITE_PUBLIC_ORIGIN).hostname;
  const path = stripLocalePrefix(pathname);
  const isAllowed = protocol === "https:" && hostname === host && allowedPaths.includes(path);
  return isAllowed ? path + search : undefined;
}
