import type { ScamSignal } from "./scamSignals";

/** Public services that shorten links. */
const linkShorteners: ReadonlySet<string> = new Set([
  "bit.ly",
  "cutt.ly",
  "is.gd",
  "ow.ly",
  "rb.gy",
  "shorturl.at",
  "t.co",
  "tinyurl.com",
]);

/** Signs of a scam in the address of a link. Nothing is opened. */
export function linkSignals(link: string): ScamSignal[] {
  const url = parseLink(link);
  if (!url) return [];
  const host = url.hostname.replace(/^www\./, "");
  // A user name before the host, a host with letters of another script, or an IP address.
  const isMasked =
    url.username !== "" ||
    url.password !== "" ||
    /(^|\.)xn--|^\d{1,3}(\.\d{1,3}){3}$|^\[/.test(host);

  const signals: ScamSignal[] = [];
  if (linkShorteners.has(host)) signals.push("shortener");
  if (isMasked) signals.push("masked-address");
  if (url.protocol === "http:") signals.push("unencrypted");
  return signals;
}

function parseLink(link: string): URL | undefined {
  try {
    return new URL(/^https?:\/\//.test(link) ? link : `https://${link}`);
  } catch {
    return undefined;
  }
}
