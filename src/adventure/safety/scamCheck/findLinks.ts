/** Restores links that a sender has disguised from filters, to what a browser would open. */
export const undisguiseLinks = (text: string): string =>
  text
    .replace(/\[\.\]|\(\.\)/g, ".")
    .replaceAll("[:]", ":")
    .replace(/\bhxxp(s?):\/\//g, "http$1://");

const link =
  /(?:^|[\s(<{])((?:https?:\/\/|www\.)[^\s<>"“”«»]+|[\p{L}\d](?:[\p{L}\d-]*\.)+(?:pl|com|org|net|eu|info|top|xyz|click|site|online|shop|link|me|invalid|io)(?!\w)(?:\/[^\s<>"“”«»]*)?)/gu;

/** The links of a lower-case text, in order; many have no scheme. */
export const findLinks = (text: string): string[] =>
  Array.from(text.matchAll(link), ([, address = ""]) => address);
