/** Restores links that a sender has disguised to pass filters, such as `hxxp://bank[.]pl`. */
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
