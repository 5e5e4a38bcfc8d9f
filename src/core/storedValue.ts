/**
 * Stores a text in this browser for all its users, if `value` is given, and returns the stored one.
 * If storage is blocked or full, it is simply forgotten.
 */
export function storedValue(key: string, value?: string): string {
  try {
    if (value === undefined) return localStorage.getItem(key) ?? "";
    localStorage.setItem(key, value);
  } catch {
    // The caller still has it in memory.
  }
  return value ?? "";
}
