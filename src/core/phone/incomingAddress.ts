import { stripLocalePrefix } from "../locale/locale";
import { readAddress } from "../text/readAddress";

/** The screens that mails and cards lead to. */
const openPaths = ["/potwierdz", "/odzyskaj", "/logowanie"];
const ownScheme = /^vovazezozer:(?=\/\/)/i;

/** Where a link that was opened outside the app leads inside it; all but a few lead nowhere. */
export function incomingAddress(link: string): string | undefined {
  // Older web views find no host after a scheme that they don't know.
  const address = readAddress(link.replace(ownScheme, "https:"));
  if (!address) return undefined;
  const { protocol, hostname, pathname, search } = address;
  const host = ownScheme.test(link) ? "auth" : new URL(import.meta.env.VITE_PUBLIC_ORIGIN).hostname;
  const path = stripLocalePrefix(pathname);
  const isOpen = protocol === "https:" && hostname === host && openPaths.includes(path);
  return isOpen ? path + search : undefined;
}
