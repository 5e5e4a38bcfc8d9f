/**
 * Parses a typed number, also with a comma ("2,5"). Returns null for an empty text, and NaN for
 * anything else.
 */
export function typedNumber(text: string): number | null {
  const typed = text.trim();
  return typed ? Number(typed.replace(",", ".")) : null;
}
