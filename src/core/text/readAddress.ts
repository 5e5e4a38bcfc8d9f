/** The parts of an absolute address, or nothing. Safari up to 16.6 has no `URL.canParse`. */
export function readAddress(text: string): URL | undefined {
  try {
    return new URL(text);
  } catch {
    return undefined;
  }
}
