/** Parses an absolute address. Undefined if invalid. Safari up to 16.6 has no `URL.canParse`. */
export function readAddress(text: string): URL | undefined {
  try {
    return new URL(text);
  } catch {
    return undefined;
  }
}
