/** Parses an absolute address. Undefined if invalid. Older browsers have no `URL.parse`. */
export function readAddress(text: string): URL | undefined {
  try {
    return new URL(text);
  } catch {
    return undefined;
  }
}
