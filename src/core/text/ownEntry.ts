/** Reads a table by a key from outside. Inherited keys such as `constructor` are not found. */
export function ownEntry<T>(table: Readonly<Record<string, T>>, key: string): T | undefined {
  return Object.hasOwn(table, key) ? table[key] : undefined;
}
