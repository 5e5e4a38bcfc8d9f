/**
 * Whether the server's item has the values that a form has sent. Ignores spaces around texts, since
 * the server trims them.
 */
export function hasSameValues(
  sent: object,
  stored: object,
  keys: readonly string[] = Object.keys(sent),
): boolean {
  const storedValues = new Map(Object.entries(stored));
  const sentValues = new Map(Object.entries(sent));
  return keys.every((key) => plain(sentValues.get(key)) === plain(storedValues.get(key)));
}

function plain(value: unknown): string {
  if (typeof value === "string") return value.trim();
  return value === undefined || value === null ? "" : JSON.stringify(value);
}
